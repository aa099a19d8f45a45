namespace ZarnGame;

/// <summary>Another one of its kind renews its uses and makes it stronger.</summary>
public class GodDemonBuffV3(int casterIndex, int uses, int damageValue)
    : WoundDemonBuffBase(EGodType.DemonV3, casterIndex, uses, damageValue)
{
    protected override List<DisplayActionBase> Use(BattleModel model) => roundCount == 1 ? OnRemoveSelf(model) : [CountDown()];

    public override void ModifySelf(List<float> value)
    {
        if (value is not [var uses, var more, ..]) return;
        roundCount = (int)uses;
        damageValue += (int)more;
    }
}
