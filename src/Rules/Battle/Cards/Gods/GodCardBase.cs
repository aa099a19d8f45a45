namespace ZarnGame;

/// <summary>Sends a god's spirit to a player. A god on the board carries such a card and gives the same spirit.</summary>
public abstract class GodCardBase : AbstractZarnCardBase
{
    /// <summary>The AI doesn't play the card while its player holds this god's spirit; <c>null</c> if it may always play it.</summary>
    protected virtual EGodType? OnlyOnce => null;

    /// <summary>Whether the spirit takes the place of one of the same god.</summary>
    protected virtual bool IsExclusive => true;

    /// <summary>Whether a secret that blocks the spirit reacts to the caster.</summary>
    protected virtual bool IsCasterAnswered => false;

    /// <summary>Creates the spirit with the parameters of the card's level.</summary>
    public abstract GodBuffBase MakeSpirit(int casterIndex);

    /// <summary>Gives the target the spirit, or strengthens the one they hold.</summary>
    /// <param name="casterIndex">The spirit's owner.</param>
    /// <param name="answeredPlayer">The player to whom a blocking secret reacts.</param>
    public virtual List<DisplayActionBase> Possess(PlayerBase target, int casterIndex, BattleModel model, int answeredPlayer = int.MinValue) =>
        target.buffCarrier.AddBuff(MakeSpirit(casterIndex), model, answeredPlayer, IsExclusive);

    /// <summary>The actions shown before the spirit arrives.</summary>
    protected virtual List<DisplayActionBase> Announce(PlayerBase target) => [];

    protected static PerformanceDA ShowGoodAppearance(PlayerBase target) => new("GodGoodAppear2", target.playerIndex, withTrigger: false);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        if (model.getPlayer(input.targetPlayerIndex) is not { } target) return [];
        return [.. Announce(target), .. Possess(target, input.casterIndex, model, IsCasterAnswered ? input.casterIndex : int.MinValue)];
    }

    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input) =>
        OnlyOnce is { } god && model.getCurrentPlayer()!.buffCarrier.CheckHasThisGodBuff(god) ? [] : base.GetAllPossibleInput(model, input);

    protected int ScaledHeal(float value) => (int)(CardEffectRatio / 100 * (int)value);
}
