namespace ZarnGame;

public abstract class NPCWithDamageBase : NPCBase
{
    public DamageData damageData { get; set; } = new();

    public override NPCBase Clone()
    {
        var copy = (NPCWithDamageBase)base.Clone();
        copy.damageData = damageData.Clone();
        return copy;
    }

    public override string GetRealDesc(string template)
    {
        var shown = damageData.Clone();
        var ratios = ownerPlayer?.GetAllRatio(EDamageSourceType.Other);
        shown.attackPercentage = ratios?.attackPercentage ?? 100;
        shown.baseAttackPercentage = ratios?.baseAttackPercentage ?? 100;
        return string.Format(template, aliveTurns, shown.getFinalValue());
    }
}
