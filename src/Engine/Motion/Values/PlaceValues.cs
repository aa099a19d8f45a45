using System.Numerics;

namespace Engine;

/// <summary>The short names of an object's own values: active, position, rotation, scale.</summary>
internal static class PlaceValues
{
    private static readonly ValueAccess<Vector4> Active = new(
        static o => new Vector4(((SceneObject)o).Active ? 1 : 0, 0, 0, 0),
        static (o, n) => ((SceneObject)o).SetActive(n.X >= 0.5f));

    public static readonly ValueAccess<Vector4> Position = new(
        static o => new Vector4(((Transform)o).LocalPosition, 0),
        static (o, n) => ((Transform)o).LocalPosition = n.AsVector3(),
        3);

    public static readonly ValueAccess<Vector4> AnchoredPosition = new(
        static o => new Vector4(((RectTransform)o).AnchoredPosition, 0, 0),
        static (o, n) => ((RectTransform)o).AnchoredPosition = n.AsVector2(),
        2);

    public static readonly ValueAccess<Vector4> Scale = new(
        static o => new Vector4(((Transform)o).LocalScale, 0),
        static (o, n) => ((Transform)o).LocalScale = n.AsVector3(),
        3,
        Scales: true);

    /// <summary>Turning in the plane of the picture, which is what nearly every curve wants.</summary>
    private static readonly ValueAccess<Vector4> Angle = new(
        static o => new Vector4(Signed(((Transform)o).LocalEulerAngles.Z), 0, 0, 0),
        static (o, n) => Turn((Transform)o, n.X));

    private static readonly ValueAccess<Vector4> Euler = new(
        static o => new Vector4(((Transform)o).LocalEulerAngles, 0),
        static (o, n) => ((Transform)o).LocalEulerAngles = n.AsVector3(),
        3);

    public static readonly ValueAccess<Vector4> Rotation = new(
        static o => ((Transform)o).LocalRotation.AsVector4(),
        static (o, n) => ((Transform)o).LocalRotation = n == Vector4.Zero ? default : Quaternion.Normalize(n.AsQuaternion()),
        4);

    /// <summary>A rotation may be keyed as one angle, three Euler angles or its four components.</summary>
    public static (ValueAccess<Vector4> Access, object Target)? Find(SceneObject on, string name, int width) => name switch
    {
        "active" => (Active, on),
        "position" => (on.Transform is RectTransform ? AnchoredPosition : Position, on.Transform),
        "scale" => (Scale, on.Transform),
        "rotation" => (width switch { 1 => Angle, 4 => Rotation, _ => Euler }, on.Transform),
        _ => null,
    };

    /// <summary>Keeps what the object is turned about the other axes.</summary>
    private static void Turn(Transform place, float angle)
    {
        var now = place.LocalRotation;
        place.LocalEulerAngles = now.X == 0 && now.Y == 0 ? new Vector3(0, 0, angle) : place.LocalEulerAngles with { Z = angle };
    }

    private static float Signed(float degrees) => degrees > 180 ? degrees - 360 : degrees;
}
