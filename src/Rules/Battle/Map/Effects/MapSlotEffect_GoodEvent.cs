/*
 * Draws one of three events with the model's throw and returns that event's actions.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Something good happens to whoever stops there: a revenge secret, mana or a card.</summary>
[ProtoContract]
public class MapSlotEffect_GoodEvent : MapSlotEffectBase
{
    private const int Mana = 40;

    /// <summary>
    /// Each event receives player and model as arguments, so this shared list keeps nothing of a
    /// battle. For Revenge the player is both caster and target.
    /// </summary>
    private static readonly List<Func<PlayerBase, BattleModel, List<DisplayActionBase>>> Events =
    [
        (player, model) => SlotActions.CastCard(player, model, GameDefinitions.Instance.CARD_ID_Revenge, player),
        (player, _) => [SlotActions.ChangeMana(player, Mana)],
        (player, model) => [SlotActions.GainCard(player, model, GameDefinitions.Instance.CARD_ID_StepControl)],
    ];

    public override List<DisplayActionBase> OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        model.PickByThrow(Events)!(player, model);
}
