namespace ZarnGame.Battle;

/// <summary>A cut-in that is about one of the battle's characters.</summary>
public abstract class CharacterCutIn : UICutInBase
{
    /// <summary>The character it shows.</summary>
    protected BattleCharacter? me;

    public virtual void Initial(BattleCharacter me, BattleCharacter? caster) => this.me = me;
}
