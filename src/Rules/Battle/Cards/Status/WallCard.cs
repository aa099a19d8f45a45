namespace ZarnGame;

/// <summary>Walls add up, but never so far that nothing gets through.</summary>
public class WallCard : AbstractZarnCardBase
{
    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        return
        [
            caster.currentSlot!.ShowEffect("IronWallEffect"),
            .. caster.buffCarrier.AddBuff(
                new WallBuff((int)cardLevelExcel!.param2, HeightFor(caster), EBuffType.None, input.casterIndex), model),
        ];
    }

    public override bool IsEffectiveAt(BattleModel model, UsingCardInput input) => HeightFor(GetCaster(model, input)) > 0;

    /// <summary>What the card adds to the walls that already stand, up to the most that all of them hold off.</summary>
    private int HeightFor(PlayerBase player)
    {
        var (own, most) = ((int)cardLevelExcel!.param1, (int)cardLevelExcel.param3);
        int standing = player.buffCarrier.buffDictionary.Values.OfType<WallBuff>().Where(static wall => !wall.hasRemoved).Sum(static wall => wall.Height);
        return Math.Max(0, Math.Min(own, most - standing));
    }
}
