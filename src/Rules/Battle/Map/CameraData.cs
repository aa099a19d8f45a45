using System.Numerics;
using ProtoBuf;

namespace ZarnGame;

/// <summary>The camera position of a map.</summary>
[ProtoContract]
public class CameraData
{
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
        (posX, posY, posZ) = (position.X, position.Y, position.Z);
        (angX, angY, angZ) = (angles.X, angles.Y, angles.Z);
    }

    public Vector3 GetCameraPosition() => new(posX, posY, posZ);

    public Vector3 GetCameraAngle() => new(angX, angY, angZ);
}
