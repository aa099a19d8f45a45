namespace ZarnGame.Battle;

/// <summary>A floor tile. Its template has no renderer: <see cref="HomelandFloor"/> draws all tiles together.</summary>
public class BattleDecoration_Tile : BattleDecoration_Base
{
    public override void SetLayer(int order) => Sort(SortingLayerNames.BattleDecoFloor, order, LayerIndex.BattleBackDecos);

    public override void SetFakeLayer(int order) => SetLayer(order + 1);
}
