namespace ZarnGame.Battle;

/// <summary>Something low, drawn under the board and all buildings.</summary>
public class BattleDecoration_Terrain : BattleDecoration_Base
{
    public override void SetLayer(int order) => Sort(SortingLayerNames.BattleDecoFloor, order, LayerIndex.BattleBackDecos);

    public override void SetFakeLayer(int order) => SetLayer(order);
}
