/*
 * Adds card theft to the life theft by overriding Rob, whose actions the base skill puts last. The
 * forecast is the same list as the real effect.
 */
namespace ZarnGame;

/// <summary>Also robs the cards that the target found last.</summary>
public class LadyVostra_PirateCaptain_V2_ChCard : LadyVostra_PirateCaptain_ChCard
{
    public List<DisplayActionBase> GetDaList(BattleModel model, UsingCardInput input) => GetEffects(model, input);

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => GetDaList(model, input);

    /// <summary>
    /// The deck size caps the count: with a param3 of 3 and two cards left there are two actions,
    /// and none for an empty deck.
    /// </summary>
    protected override IEnumerable<DisplayActionBase> Rob(PlayerBase target, PlayerBase caster) => Enumerable
        .Range(0, Math.Min((int)cardLevelExcel!.param3, target.slotDeck.deck.Count))
        .Select(_ => new RobOneCardFromTargetSlotDeckTopDA(target.playerIndex, caster.playerIndex, cardLevelExcel.cardLevel, ECardGetType.Robber));
}
