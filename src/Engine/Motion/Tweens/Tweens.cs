using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Starts the usual tweens: "card.Transform.TweenScale(1.2f, 0.18f).SetEase(Ease.BackOut)".</summary>
public static class Tweens
{
    private static readonly ValueAccess<Vector4> WorldPosition = new(
        static o => new Vector4(((Transform)o).Position, 0),
        static (o, n) => ((Transform)o).Position = n.AsVector3());

    /// <summary>In the world.</summary>
    public static ValueTween TweenPosition(this Transform place, Vector3 to, float seconds) => new(place, WorldPosition, new Vector4(to, 0), seconds);

    public static ValueTween TweenLocalPosition(this Transform place, Vector3 to, float seconds) =>
        new(place, PlaceValues.Position, new Vector4(to, 0), seconds);

    public static ValueTween TweenAnchoredPosition(this RectTransform place, Vector2 to, float seconds) =>
        new(place, PlaceValues.AnchoredPosition, new Vector4(to, 0, 0), seconds);

    public static ValueTween TweenScale(this Transform place, Vector3 to, float seconds) => new(place, PlaceValues.Scale, new Vector4(to, 0), seconds);

    public static ValueTween TweenScale(this Transform place, float to, float seconds) => place.TweenScale(new Vector3(to), seconds);

    /// <summary>To Euler angles, the shortest way.</summary>
    public static ValueTween TweenLocalRotation(this Transform place, Vector3 to, float seconds) =>
        new(place, PlaceValues.Rotation, Rotations.FromEuler(to).AsVector4(), seconds, Turn);

    /// <summary>Of an image, a text or whatever else has a colour.</summary>
    public static ValueTween TweenColor(this Component look, SKColor to, float seconds) => look.TweenValue("color", NumberKinds.FromColor(to), seconds);

    /// <summary>Fades to an alpha from 0 to 1.</summary>
    public static ValueTween TweenAlpha(this Component look, float to, float seconds) => look.TweenValue("alpha", to, seconds);

    /// <summary>How much of an image is filled, from 0 to 1.</summary>
    public static ValueTween TweenFill(this Component image, float to, float seconds) => image.TweenValue("fill", to, seconds);

    /// <summary>Any numeric member by its name, or a material's property such as "_FlashAmount".</summary>
    public static ValueTween TweenValue(this Component on, string name, float to, float seconds) => on.TweenValue(name, new Vector4(to, 0, 0, 0), seconds);

    public static ValueTween TweenValue(this Component on, string name, Vector4 to, float seconds) =>
        new(on, ValueFinder.FindNumber(on, name) ?? throw new ArgumentException($"{on} has no {name} that a tween can move"), to, seconds);

    /// <summary>Comes to rest where it began.</summary>
    public static Tween TweenShake(this Transform place, Vector3 strength, float seconds) => new ShakeTween(place, strength, seconds).SetOwner(place);

    /// <summary>Ends all tweens of the object, its transform and its other components where they stand.</summary>
    public static void KillTweens(this SceneObject owner) => owner.World.System<TweenSystem>().KillAll(owner);

    private static Vector4 Turn(Vector4 from, Vector4 to, float share) => Quaternion.Slerp(from.AsQuaternion(), to.AsQuaternion(), share).AsVector4();
}
