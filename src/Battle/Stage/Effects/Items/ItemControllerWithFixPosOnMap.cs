using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>For effects of the whole board, which always stand at the same place.</summary>
public class ItemControllerWithFixPosOnMap : ItemControllerBase
{
    public Vector3 positionOnMap;

    public override void InitController() => Transform.LocalPosition = positionOnMap;
}
