/*
 * Keeps a band on a fixed line of the homeland. SetOneHomeDecoPos takes the middle from the
 * homeland's start coordinates and keeps just one coordinate of the given corner. Rotate tilts the
 * picture in its plane where the base class would mirror it.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A band across the whole homeland, along one of its axes.</summary>
public class BattleDecoration_River : BattleDecoration_Base
{
    private const float AlongX = -35.2f;
    private const float AlongY = -144.6f;

    public override void SetOneHomeDecoPos(Vector2 corner)
    {
        var (x, y) = (GameDefinitions.Instance.HOMELAND_START_X, GameDefinitions.Instance.HOMELAND_START_Y);
        (cornorPos, middleZarnPos) = IsTurned ? (corner with { Y = y }, new Vector2(0, y)) : (corner with { X = x }, new Vector2(x, 0));
        MoveToMiddle();
    }

    public override void Rotate(EDecoFaceDir facing)
    {
        faceDir = facing;
        // The middle stays where it is, without the base class's shift by half a cell.
        cornorPos = excel.GetCornerPos(middleZarnPos.X, middleZarnPos.Y, facing);
        MoveToMiddle();
        if (rendererOB != null) rendererOB.Transform.LocalRotation = Rotations.FromEuler(0, 0, IsTurned ? AlongY : AlongX);
    }

    public override void SetLayer(int order) => Sort(SortingLayerNames.BattleDecoTerrain, order, LayerIndex.BattleBackDecos);

    public override void SetFakeLayer(int order) => SetLayer(order + 1);
}
