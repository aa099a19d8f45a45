/*
 * Decides what a released card is played on. Aim comes first: it refuses an unplayable card,
 * refills the shared input and pointer target, and branches by target type to a player, a slot or
 * a wonder. The branches complete the input and then send the card, ask for more choices or show
 * an error.
 */
namespace ZarnGame.Battle;

// What a card that is let go over the board is played on.
public partial class ActionState
{
    /// <summary>
    /// Replaced as a whole at each aim, so no target of an earlier card is left in it.
    /// </summary>
    private UsingCardInput input = new();

    /// <summary>The player has chosen in the settings to aim without further questions.</summary>
    private static bool CastsDirectly => ClientDataController.Instance.clientLocalData.castCardDirectly;

    private BattleModel RuntimeModel => Panel.Executor.controller.runtimeModel;

    private void Aim(AbstractZarnCardBase card)
    {
        if (Panel.WhyNotPlayable(card) is { } refusal)
        {
            OverlapUIManager.Instance.ShowErrorMessage(refusal);
            return;
        }
        // Read again at the release, as the pointer may have moved since the last mark was drawn.
        under = BoardPointer.At(Pointer);
        input = new() { controlIndex = card.controlIndex, isFromDeck = card.isFromDeck, casterIndex = OwnPlayer.playerIndex };
        if (under.Slot is { } slot) input.targetSlot = new(slot.x, slot.y);
        switch (card.GetTargetType())
        {
            // The cases rely on the numeric order of the enum. Values below AnySpace or from
            // NonFreezedAnyPlayer upwards mean players, those from AnySpace to just below Wonders
            // mean slots, and the rest mean wonders. A new value falls into a branch by its number
            // alone.
            case < EBattleTargetType.AnySpace or >= EBattleTargetType.NonFreezedAnyPlayer:
                AimAtPlayer(card);
                break;
            case < EBattleTargetType.Wonders:
                if (under.Slot is not null) Play(card);
                else OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.BattleCard_TargetNotViable);
                break;
            default:
                AimAtWonder(card);
                break;
        }
    }

    private void AimAtPlayer(AbstractZarnCardBase card)
    {
        var players = FindPlayers(card.GetTargetType());
        var isForAnyone = card.GetTargetType() is EBattleTargetType.AnyPlayer or EBattleTargetType.NonFreezedAnyPlayer;
        if (isForAnyone && CastsDirectly && under.Slot is { } pointed)
        {
            // Direct casting narrows the choice to the players on the slot under the pointer. One
            // player there is played on at once, two still lead to the question, and an empty slot
            // changes nothing.
            var there = players.FindAll(player => player.currentSlot is { } slot && slot.x == pointed.x && slot.y == pointed.y);
            if (there.Count > 0)
            {
                players = there;
                isForAnyone = false;
            }
        }
        // A single candidate is taken without asking, except for a card that may go on anyone:
        // that one asks even then.
        if (players.Count == 0) OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.BattleCard_TargetNotViable);
        else if (players.Count == 1 && !isForAnyone) PlayOn(card, players[0]);
        else Ask(card, card.GetKestrandeCastChain());
    }

    /// <summary>Whom the card fits and reaches.</summary>
    private List<PlayerBase> FindPlayers(EBattleTargetType type) => RuntimeModel.alivePlayers.FindAll(player =>
        player.currentSlot is { } place && targetSlots.Exists(slot => slot.x == place.x && slot.y == place.y)
        && MapTargetCompter.isViableTarget(RuntimeModel, new() { casterIndex = OwnPlayer.playerIndex, targetPlayerIndex = player.playerIndex }, type)
            .IsGeneralSuccsess());

    /// <summary>
    /// The target's own slot replaces the one under the pointer, so the input names the place where
    /// the player stands.
    /// </summary>
    private void PlayOn(AbstractZarnCardBase card, PlayerBase target)
    {
        input.targetPlayerIndex = target.playerIndex;
        if (target.currentSlot is { } slot) input.targetSlot = new(slot.x, slot.y);
        Play(card);
    }

    private void AimAtWonder(AbstractZarnCardBase card)
    {
        var wonder = under.Wonder;
        // A wonder under the pointer comes first. Only without one does direct casting fall back
        // on the wonder linked to the own player's slot.
        if (wonder == null && CastsDirectly && OwnPlayer.currentSlot is { slotEffect: MapSlotEffect_Wonder here })
        {
            wonder = ClientBattleControllerBase.Instance?.getWonder(here.linkWonderId);
        }
        if (wonder is not { wonder: { } target })
        {
            OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.BattleWonder_WonderNotSuitable);
            return;
        }
        // The wonder is passed on by its index, which must be in the input before the card is sent
        // or asked about.
        input.otherParam1 = target.index;
        if (card is not ReconstructionCard) Send(card);
        else if (CanAimAt(card, wonder)) Ask(card, [EBattleBState.CardSpec_Reconstruction]);
        else OverlapUIManager.Instance.ShowErrorMessage(GameOPResultCode.BattleWonder_WonderNotSuitable);
    }

    private void Play(AbstractZarnCardBase card)
    {
        // A dice card that fails its check is not asked about but sent on like other cards.
        if (card is DiceChoiceCard && card.checkUsing(Panel.Executor.controller, input).IsGeneralSuccsess()) Ask(card, [EBattleBState.CardSpec_RemoteDice]);
        else Send(card);
    }

    private void Send(AbstractZarnCardBase card) => Panel.Callback_CastCard(card, input);

    /// <summary>The card needs more choices before it is played.</summary>
    private void Ask(AbstractZarnCardBase card, IReadOnlyList<EBattleBState> steps)
    {
        Panel.bottomArea.SetUseCardData(card, input);
        Panel.bottomArea.SetListState(steps);
    }
}
