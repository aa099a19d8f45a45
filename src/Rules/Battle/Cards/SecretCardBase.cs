/*
 * Adds the buff from NewSecret to the target player and refuses a second one of the same kind. The
 * guards look for the buff type given to the constructor, so a subclass has to pass the type of
 * the buff that it builds.
 */
namespace ZarnGame;

/// <summary>Sets a secret; a player can hold one of each kind at a time.</summary>
public abstract class SecretCardBase(EBuffType secretType) : AbstractZarnCardBase
{
    protected abstract AbilityBuffBase NewSecret();

    private bool IsWaitingFor(PlayerBase player) => player.buffCarrier.CheckHasThisBuff(secretType);

    /// <summary>
    /// The held secret is tested before the base class's own checks, so its result code wins when
    /// both would refuse.
    /// </summary>
    public override GameOPResultCode CheckMoment(BattleModel model, PlayerBase caster) =>
        IsWaitingFor(caster) ? GameOPResultCode.BattleCard_AlreadyHaveSecret : base.CheckMoment(model, caster);

    public override bool IsEffective(BattleModel model, PlayerBase caster) => !IsWaitingFor(caster);

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input) =>
        model.players[input.targetPlayerIndex].buffCarrier.AddBuff(NewSecret(), model);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input)
    {
        var player = model.getCurrentPlayer()!;
        return [new AddBuffDA(player.playerIndex, player.buffCarrier.GetNextCounter(), NewSecret(), showAnimation: true)];
    }

    /// <summary>
    /// An empty list means that the current player has no way to play this card while the secret
    /// waits.
    /// </summary>
    public override List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input) =>
        IsWaitingFor(model.getCurrentPlayer()!) ? [] : base.GetAllPossibleInput(model, input);
}
