using System.Numerics;
using ProtoBuf;

namespace ZarnGame;

/// <summary>The camera position of a map.</summary>
[ProtoContract]
public class CameraData
{
    private const float CellSize = 10;
    private const float Distance = 200;
    private const float SizePerCell = 7.14f;

    /// <summary>On a tiny board, a hero on the highest slot would reach out of the screen.</summary>
    private const float SmallestSize = 36;

    /// <summary>
    /// How far the board lies under the screen's middle, as a share of the camera's size: over the highest slot stand a hero, his name and the
    /// arrow of his turn.
    /// </summary>
    private const float Lowered = .02f;

    [ProtoMember(10)] public float posX;
    [ProtoMember(20)] public float posY;
    [ProtoMember(30)] public float posZ;
    [ProtoMember(40)] public float angX;
    [ProtoMember(50)] public float angY;
    [ProtoMember(60)] public float angZ;
    [ProtoMember(65)] public bool orthographic;
    [ProtoMember(70)] public float orthogonalSize;
    [ProtoMember(75)] public float fieldOfView;

    public CameraData() { }

    public CameraData(Vector3 position, Vector3 angles)
    {
        posX = position.X;
        posY = position.Y;
        posZ = position.Z;
        angX = angles.X;
        angY = angles.Y;
        angZ = angles.Z;
    }

    /// <summary>The unit vector along which it looks.</summary>
    public Vector3 Direction
    {
        get
        {
            float down = angX * MathF.PI / 180, round = angY * MathF.PI / 180;
            return new(MathF.Sin(round) * MathF.Cos(down), -MathF.Sin(down), MathF.Cos(round) * MathF.Cos(down));
        }
    }

    /// <summary>The usual camera for a board of that many cells: all of it in view.</summary>
    public static CameraData Framing(int xSize, int ySize)
    {
        var middle = MiddleOf(xSize, ySize);
        var camera = new FullMapData().cameraData;
        camera.orthogonalSize = Math.Max(SizePerCell * (xSize + ySize) / 2, SmallestSize);
        float down = camera.angX * MathF.PI / 180, round = camera.angY * MathF.PI / 180;
        var up = new Vector3(MathF.Sin(round) * MathF.Sin(down), MathF.Cos(down), MathF.Cos(round) * MathF.Sin(down));
        var position = middle - camera.Direction * Distance + up * (Lowered * camera.orthogonalSize);

        // Sine and cosine differ in their last bits between machines, and a map's file must not.
        camera.posX = MathF.Round(position.X);
        camera.posY = MathF.Round(position.Y);
        camera.posZ = MathF.Round(position.Z);
        return camera;
    }

    /// <summary>The middle of a board of that many cells.</summary>
    public static Vector3 MiddleOf(int xSize, int ySize) => new Vector3(xSize - 1, 0, ySize - 1) * (CellSize / 2);

    public Vector3 GetCameraPosition() => new(posX, posY, posZ);

    public Vector3 GetCameraAngle() => new(angX, angY, angZ);
}
