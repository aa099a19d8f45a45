namespace ZarnGame;

/// <summary>Shown over the battle for a moment.</summary>
public abstract class UICutInBase : UIPopupBase
{
    /// <summary>The character it shows.</summary>
    protected BattleCharacter? me;

    public override bool AutoHideByBlackBackground => false;

    public virtual void Initial(BattleCharacter me, BattleCharacter? caster) => this.me = me;
}
