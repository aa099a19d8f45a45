using ProtoBuf;

namespace ZarnGame;

/// <summary>A player who stops here loses the last gained card, or mana.</summary>
[ProtoContract]
public class MapSlotEffect_BadEvent : MapSlotEffectBase
{
    /// <summary>
    /// Kept positive; LoseMana negates it.
    /// </summary>
    private const int LostMana = 20;

    /// <summary>
    /// The first event falls back to mana when the slot deck has no card, so such a player loses 20
    /// mana whichever event is drawn.
    /// </summary>
    private static readonly List<Func<PlayerBase, DisplayActionBase>> Events =
    [
        player => player.GetSlotDeckFirstCard() is { } card
            ? new LoseCardDA(player.playerIndex, card.controlIndex, ECardLoseType.BadEvent, isFromSlotDeck: true, isFromBottom: false)
            : LoseMana(player),
        LoseMana,
    ];

    /// <summary>
    /// The list is fixed and not empty, which is what the null-forgiving operator relies on.
    /// </summary>
    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        [model.PickByThrow(Events)!(player)];

    private static DisplayActionBase LoseMana(PlayerBase player) => SlotActions.ChangeMana(player, -LostMana);
}
