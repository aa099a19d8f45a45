/*
 * Handles clicks on the bracket's nodes. An entrant opens the player's profile; a decided match
 * opens a small menu that leads to the winner's profile or to the replay; an open match is
 * explained or joined, depending on its time window. Replays and joining need an answer from the
 * server first, and those callbacks check that the bracket is still there and active. OnLateFrame
 * keeps the menu at the clicked node through currentClickObject.
 */
using System.Numerics;
using Engine;
using static ZarnGame.Client.KnockoutUI;

namespace ZarnGame.Client;

public partial class KO_ScheduleObject
{
    /// <summary>The node that the open context menu follows.</summary>
    [NotCopied] private KO_SingleScheduleObject? currentClickObject;

    public void OnClick_OneObject(KO_SingleScheduleObject node)
    {
        if (node.tier == 0)
        {
            ShowPopup_PlayerInfo(clientData.participateTable.GetValueOrDefault(node.battleIndex));
            return;
        }
        if (clientData.getFight(node.tier, node.battleIndex) is not { } fight) return;

        // The result is tested before the time window, so a decided match opens the menu whatever
        // the time. An undecided one gets the info popup if it can't be handled normally or its
        // period hasn't begun, a message if the period is over, and a request to join otherwise.
        var window = clientData.GetFightStatus(fight.tier, Now);
        if (fight.status > 0) OpenMenu(node, fight);
        else if (!fight.CanBeHandleAsNormal || window == EKnockoutFightStatus.BeforeThePeriod) ShowPopup_Data_Simple(fight);
        else if (window == EKnockoutFightStatus.AfterThePeriod) ShowMessage("Message_AfterThePeriod");
        else TryJoinRoomFunction(fight);
    }

    protected override void OnLateFrame()
    {
        if (currentClickObject == null) return;
        // The bracket can move under the menu, so the position is worked out anew every frame.
        // Once another popup or none is current, the node is forgotten and the following stops.
        if (Screens.currentPopup is ClickPlayerSubPanel menu) menu.UpdatePosition(ScreenPointOf(currentClickObject));
        else currentClickObject = null;
    }

    private static Vector2 ScreenPointOf(KO_SingleScheduleObject node) => ScreenPoints.FromWorld(node.GetItemPosition(), Screens.myCanvas.Camera);

    private static void ShowPopup_PlayerInfo(KnockoutParticipateDBEntity? participant)
    {
        if (participant is not { isSlotEmpty: false, smallData: { } player }) ShowMessage("EmptyPlayerError");
        else if (SubPanelManager.Instance.GetButtonStruct(SubMenuButtonType.Information, player) is { } profile) profile.buttonCallBack?.Invoke(profile);
    }

    private void OpenMenu(KO_SingleScheduleObject node, KnockoutFightDBEntity fight)
    {
        SubMenuKnockoutButton btnPlayerInfo = new(SubMenuButtonType.Knockout_PlayerInfo, OnClick_Sub_PlayerInfo) { fightData = fight };
        SubMenuKnockoutButton btnFightInfo = new(SubMenuButtonType.Knockout_FightInfo, OnClick_Sub_FightInfo) { fightData = fight };
        ClickPlayerSubPanel.Open([btnPlayerInfo, btnFightInfo], ScreenPointOf(node));
        // Set after the menu has opened, since OnLateFrame would clear the node if it found no
        // menu.
        currentClickObject = node;
    }

    private void OnClick_Sub_PlayerInfo(SubMenuButton button)
    {
        var fight = ((SubMenuKnockoutButton)button).fightData!;
        // A tie has no winner whose profile could be shown, so it gets its own message.
        if (fight.status == EKnockoutGameStatus.Tie) ShowMessage("TiePlayerError");
        else ShowPopup_PlayerInfo(clientData.GetParticipateDataByKey(fight.GetWinnerKey() ?? ""));
    }

    private void OnClick_Sub_FightInfo(SubMenuButton button)
    {
        var fight = ((SubMenuKnockoutButton)button).fightData!;
        // A replay is asked for only if two players were set and the match wasn't closed as
        // NoPlayerFight. A free win with one player key goes straight to the info popup.
        if (fight.GetPlayerKeys().Count == 2 && fight.status != EKnockoutGameStatus.NoPlayerFight) GetDetailFightFunction(fight);
        else ShowPopup_Data_Simple(fight);
    }

    private void GetDetailFightFunction(KnockoutFightDBEntity fight) =>
        new KnockoutGetDetailAndReplayRequestAndResponseHandler(fight.seasonKey, fight.tier, fight.gameIndex, response =>
        {
            // The answer comes later, when the bracket may have been destroyed or hidden; a popup
            // would then open over some other screen.
            if (this == null || !IsActiveAndEnabled) return;
            // Needs both a battle record, whose key is -1 if there is none, and the replay itself.
            // If either is lacking, the info popup stands in.
            if (response is { fightDetail.battleRecordKey: not -1, simpleReplay: { } replay }) ShowPopup_Replay(fight, replay);
            else ShowPopup_Data_Simple(fight);
        }) { BlocksInput = true }.Send();

    private void ShowPopup_Replay(KnockoutFightDBEntity fight, SimpleBattleReplay replay)
    {
        var winner = clientData.PlayerOf(fight.GetWinnerKey())?.tinyData;
        if (Screens.PopupDirectly<KO_OneReplayInfoPopup>() is { } popup)
            popup.SetData(fight, clientData, replay, winner is null ? "" : TextOf("Replay_Winner", winner.playerName));
    }

    private void ShowPopup_Data_Simple(KnockoutFightDBEntity fight)
    {
        if (Screens.PopupDirectly<KO_OneFightInfoPopup>() is { } popup) popup.SetData(fight, clientData);
    }

    private void TryJoinRoomFunction(KnockoutFightDBEntity asked)
    {
        // A further click while the answer is still due sends no second request.
        if (ConnectionController.Instance.IsAnswerDue<TryEnterKnockoutBattleRequest>()) return;
        new TryEnterKnockoutBattleRequestAndResponseHandler(asked.seasonKey, asked.tier, asked.gameIndex, response =>
        {
            if (this == null || !IsActiveAndEnabled) return;
            // Without a match in the answer, the watch check tells why. With one, a participant
            // goes to the fight panel if the queue check passed, and a spectator to the watch
            // panel if the watch check passed and a room exists. The rest, such as a participant
            // whose queue check failed, get the info popup.
            if (response.fight is not { } fight) ShowResult(response.watchCheck);
            else if (response.hasPlayer && fight.CanBeHandleAsNormal && response.selfQueueCheck.IsGeneralSuccsess())
                Screens.ShowPanel<Knockout_FightPanel>().SetData(fight, clientData);
            else if (!response.hasPlayer && response.watchCheck.IsGeneralSuccsess() && response.roomSetting is not null)
                Screens.ShowPanel<Knockout_WatchPanel>().SetData(fight, clientData, response);
            else ShowPopup_Data_Simple(fight);
        }) { BlocksInput = true }.Send();
    }
}
