/*
 * Offers the living players in a popup over their heads, or only the caster for a card that
 * targets itself. A choice comes from the popup or from a click on a player's slot, and both end
 * in OnPlayerSelectionCallback. That closes the popup first, then stores slot and index in
 * CardInput and goes on, or goes back if there is no such player on the board. Meanwhile,
 * SyncUpdate previews the hits for the player under the pointer.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

using static BattlePlayerSelectOption;

/// <summary>The player chooses whom the card shall hit, wherever they stand.</summary>
public class BattleBState_ChooseCharacterOverHead : BattleBState_SkillBase
{
    private int? hovered;

    protected override bool cardGeneralSelect => true;

    public override void OnStart()
    {
        base.OnStart();
        // A kept index would suppress the preview if this step starts again with the pointer on
        // the same player.
        hovered = null;
        bottomArea.ControllAllVisible(false);
        if (IsForSelf) Panel.KestrandeSlot_Area(Card, CardInput);
        if (ClientBattleControllerBase.Instance is not { } battle) return;
        if (OverlapUIManager.Instance.PopupDirectly<PlayerSelectPanelGaiVer2>(showWithTransparentPanel: true) is not { } popup) return;

        // Players without a character are left out, because the popup needs a head position for
        // each; the lookup in SetData relies on this.
        var players = Offered.FindAll(player => battle.GetCharacter(player.playerIndex) != null);
        // Holds only players with an error; one that is missing here can be chosen.
        var errors = players.Where(player => ErrorOf(player) is not ErrorCode.None).ToDictionary(static player => player.playerIndex, ErrorOf);
        popup.SetData(
            players, Panel.Executor.ownPlayer, DescribeCard(), [.. players.Select(player => battle.GetCharacter(player.playerIndex)!.headPos.Position)],
            OnPlayerSelectionCallback, KeepForLesson, errors, GetTwoStepMode(), null);
        cardView = popup.cardView;
        cardView.Show(Card, Panel.Executor.ownPlayer, WantedTarget);
    }

    protected override string WantedTarget
    {
        get
        {
            // One player without an error is enough for the usual prompt. Otherwise the first
            // match counts: one frozen player and one with NoEffect give AllFrozen, and an empty
            // list gives NoTarget.
            var errors = Offered.ConvertAll(ErrorOf);
            return errors.Contains(ErrorCode.None) ? base.WantedTarget
                : Say(errors.Contains(ErrorCode.IsFreeze) ? "AllFrozen" : errors.Contains(ErrorCode.NoEffect) ? "NoEffect" : "NoTarget");
        }
    }

    private bool IsForSelf => Card.GetTargetType() == EBattleTargetType.Self;

    /// <summary>A card that starts from its caster has nobody else to offer.</summary>
    private List<PlayerBase> Offered =>
        Battle.runtimeModel.alivePlayers.FindAll(player => !IsForSelf || player.playerIndex == CardInput.casterIndex);

    protected override bool IsMeantByName(PlayerBase player) => true;

    /// <summary>Marks what the card would hit if the player under the pointer were chosen.</summary>
    public override void SyncUpdate()
    {
        var under = PlayerUnderPointer();
        // Compares indexes, where null means nobody, so moving within the same player's slot does
        // no work.
        if (under?.playerIndex == hovered) return;
        hovered = under?.playerIndex;
        ShowHits(under is null ? null : AimedAt(under));
    }

    /// <summary>The player on the slot is meant.</summary>
    public override void OnClick_Slot(MapSlotBehavior slot)
    {
        var aimed = AimedAt(slot);
        if (Refusal(aimed) is { } reason)
        {
            ShowRefusal(reason);
            return;
        }
        // Players that the card affects come first; those with NoEffect are considered only if
        // there are none. Of two on the slot, the one right under the pointer is taken, and if
        // that can't be told, the player is asked.
        var here = PlayersThere(ErrorCode.None);
        if (here.Count == 0) here = PlayersThere(ErrorCode.NoEffect);
        if (here is [var only]) OnPlayerSelectionCallback(only.playerIndex);
        else if (BoardPointer.OnlyPlayerAt(World.Current.Input.PointerPosition) is { } hit && here.Contains(hit)) OnPlayerSelectionCallback(hit.playerIndex);
        else if (here.Count > 1) AskWhoIsMeant(here, Card.cardBaseExcel!.cardName, OnPlayerSelectionCallback);
        else ShowWantedTarget();

        List<PlayerBase> PlayersThere(ErrorCode error) =>
            Battle.runtimeModel.alivePlayers.FindAll(player => player.Place == aimed.targetSlot && ErrorOf(player) == error);
    }

    public override void OnClick_Wonder(WonderBehavior wonder) => ShowWantedTarget();

    public override void OnClick_Nothing() => Miss();

    public override void OnClick_Skill_PrevStep() => CloseThen<PlayerSelectPanelGaiVer2>(base.OnClick_Skill_PrevStep);

    /// <summary>
    /// The popup's hovered player wins over the board. Failing that, it is the first living player
    /// without an error on an accepted slot.
    /// </summary>
    private PlayerBase? PlayerUnderPointer()
    {
        if (OverlapUIManager.Instance.currentPopup is PlayerSelectPanelGaiVer2 { HoveredPlayer: { } index }) return Battle.runtimeModel.getPlayer(index);
        return UnderPointer().Slot is { } slot && Accepts(slot)
            ? Battle.runtimeModel.alivePlayers.Find(player => player.Place == new MapSlotCoordinate(slot.x, slot.y) && ErrorOf(player) is ErrorCode.None)
            : null;
    }

    /// <param name="index">-1 for no player.</param>
    public void OnPlayerSelectionCallback(int index)
    {
        // A lesson can't be left by choosing nobody: the popup stays open.
        if (index < 0 && IsTutorialNow) return;
        CloseThen<PlayerSelectPanelGaiVer2>(() =>
        {
            // Also catches a player who has no slot, since targetSlot couldn't be filled.
            if (Battle.runtimeModel.getPlayer(index) is { currentSlot: not null } target)
            {
                CardInput.targetSlot = target.Place;
                CardInput.targetPlayerIndex = index;
                OnClick_Skill_NextStep();
                return;
            }
            // Calls the base step, as the override would try to close the popup once more.
            base.OnClick_Skill_PrevStep();
        });
    }
}
