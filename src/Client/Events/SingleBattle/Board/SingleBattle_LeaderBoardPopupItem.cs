using Engine;

namespace ZarnGame.Client;

/// <summary>A player's best fight of a run, with buttons for its deck and its replay.</summary>
public class SingleBattle_LeaderBoardPopupItem : EventBoardRow
{
    [Part] private SceneObject deckButton = null!;
    [Part] private SceneObject replayButton = null!;

    private SingleBattle_LeaderBoardPopup popup => Object.GetComponentInParent<SingleBattle_LeaderBoardPopup>(includeInactive: true)!;

    /// <param name="status">Replays are kept back while the run is open, so that nobody copies a fight.</param>
    public void SetData(LeaderBoard_ToClient_SingleData row, ELeaderBoardTarget target, ESingleBattleState status)
    {
        SetData(row);
        ShowRank(isGlobal: target == ELeaderBoardTarget.TopPlayers);
        deckButton.Active = row.score >= 0;
        replayButton.Active = row is { score: >= 0, battleRecordKey: >= 0 } && status != ESingleBattleState.OpeningTime;
    }

    /// <summary>Only global ranks earn rewards.</summary>
    public void ShowRank(bool isGlobal)
    {
        var range = ShowRank(popup.battleDB?.leaderboardId, isGlobal ? data.globalRank : data.localRank);
        rewards.Show(isGlobal ? range : null);
    }

    public void Onclick_Info()
    {
        var row = data;
        new GetSingleBattleRecordDeckRequestAndResponseHandler(row.recordPlayerKey, response =>
        {
            row.cardDatas = response.cards;
            if (row.cardDatas.Count > 0 && Screens.PopupDirectly<SingleBattle_DeckInfoPopup>() is { } info) info.SetData(row);
        }).Send();
    }

    public void Onclick_Replay() => new GetReplayDetailRequestAndResponseHandler(data.battleRecordKey, needFullReplay: true, popup.mainKey).Send();

    /// <summary>The popup's own row has other buttons in this place.</summary>
    public void HideButtons() => deckButton.Active = replayButton.Active = false;
}
