/*
 * Shows one entry of a payment board and handles the clicks on it. SetData must come first: it
 * keeps the entry, from which the click methods take the player and the battle record. The deck
 * and the replay are each fetched by a request of their own.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A row of a payment board.</summary>
public class PayRank_LeaderBoardPopupItem : LeaderBoardPopupItemBase
{
    [Part] private PayRankEntryView view = null!;

    /// <summary>Shown for an entry that has a battle record.</summary>
    [Part] private SceneObject recordButtons = null!;
    [NotCopied] private LeaderBoard_ToClient_SingleData data = new();

    public void SetData(LeaderBoard_ToClient_SingleData entry, string subBoardId)
    {
        SetData(data = entry);
        view.Show(entry, subBoardId);
        // A negative key means that there is no record, here and in Onclick_Replay.
        recordButtons.Active = entry.battleRecordKey >= 0;
    }

    public void SwitchToLocalRank() => view.SwitchToLocalRank();

    public void OnClick_MemberBrief()
    {
        if (data.smallPlayerData is not { } player) return;
        var menu = new ClickPlayerSubPanelComponent();
        menu.Init(player);
        menu.Click();
    }

    public void Onclick_Info()
    {
        // Holds on to the clicked entry, because the row may be filled with another one before the
        // answer arrives.
        var entry = data;
        new GetSingleBattleRecordDeckRequestAndResponseHandler(entry.recordPlayerKey, response =>
        {
            entry.cardDatas = response.cards;
            if (entry.cardDatas.Count > 0 && Screens.PopupDirectly<SingleBattle_DeckInfoPopup>() is { } popup) popup.SetData(entry);
        }).Send();
    }

    public void Onclick_Replay()
    {
        // The row must sit below the popup in the scene, since the key comes from there.
        var mainKey = GetComponentInParent<PayRank_LeaderBoardPopup>()!.mainKey;
        if (data.battleRecordKey >= 0) new GetReplayDetailRequestAndResponseHandler(data.battleRecordKey, singleBattleMainKey: mainKey).Send();
    }
}
