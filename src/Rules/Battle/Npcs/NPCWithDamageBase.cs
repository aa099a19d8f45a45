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

    public override string GetRealDesc(string template) => throw new NotImplementedException();
}
