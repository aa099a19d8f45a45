/*
 * Gives screens one place to call for account requests and for redrawing what they show. Most Send
 * methods build a handler for a single request and send it; the handler then deals with the
 * answer. The remaining methods work on the client alone: they refresh the resource bar, announce
 * that the chests have changed, or add a chest's contents to the local player.
 */
using System.Numerics;

namespace ZarnGame.Client;

/// <summary>Shortcuts for the account's requests, and for refreshing the screens that show it.</summary>
public partial class ConnectionController
{
    /// <summary>
    /// Sent with each search by name as the queryNumber of the request.
    /// </summary>
    private const int SearchResultLimit = 20;

    private static NewPlayerDataBarPanel ResourceBar => Screens.GetPanel<NewPlayerDataBarPanel>(EUIPanelType.Bar);

    public void SendModifyDeckRequest(DeckDBEntity deck) => new ModifyDeckRequestAndResponseHandler(deck).Send();

    public void SendDeleteDeckRequest(int deckKey) => new DeleteDeckRequestAndResponseHandler(deckKey).Send();

    public void SendSetLastUsedDeckKeyRequest(LastDeckType deckType, int deckKey) => new SetLastUsedDeckKeyRequestAndResponseHandler(deckType, deckKey).Send();

    public void SendCancelNewCardFlagRequest(List<int> cardIDList, Action<CancelNewCardFlagResponse>? callback = null) =>
        new CancelNewCardFlagRequestAndResponseHandler(cardIDList, callback).Send();

    /// <summary>
    /// The skipsFirstBattle choice is handed over as an init property, because the handler needs it
    /// twice: in the request and again when the answer arrives.
    /// </summary>
    public void SendChangePlayerNameRequest(
        string nameToChange, bool isTutorial, Action<ChangePlayerNameResponse>? callback = null, bool skipsFirstBattle = false) =>
        new ChangePlayerNameRequestAndResponseHandler(nameToChange, isTutorial, callback) { SkipsFirstBattle = skipsFirstBattle }.Send();

    public void SendChangePlayerPortraitRequest(int portraitToChange) => new ChangePlayerPortraitRequestAndResponseHandler(portraitToChange).Send();

    public void SendChangePlayerSelfIntroductionRequest(string selfIntroductionToChange) =>
        new ChangePlayerSelfIntroductionRequestAndResponseHandler(selfIntroductionToChange).Send();

    public void SendUpdatePlayerSettingRequest(PlayerSettingDBEntity playerSetting, Action<UpdatePlayerSettingResponse>? callback = null) =>
        new UpdatePlayerSettingRequestAndResponseHandler(playerSetting, callback).Send();

    /// <param name="callback"><c>null</c> opens the player's profile.</param>
    public void SendGetOtherPlayerInfoRequest(
        SmallPlayerData player, bool isAIPlayer, string? AIPlayerName, Action<GetOtherPlayerInfoResponse>? callback = null)
    {
        // Without a callback no request is sent from here; the panel receives the same three
        // values instead.
        if (callback is null) PlayerInfoPanel.OpenOther(player, isAIPlayer, AIPlayerName);
        else new GetOtherPlayerInfoRequestAndResponseHandler(player, isAIPlayer, AIPlayerName, callback).Send();
    }

    public void SendSearchOtherPlayerByNameRequest(string playerName, Action<SearchOtherPlayerResponse> callback) =>
        new SearchOtherPlayerRequestAndResponseHandler(playerName, SearchResultLimit, callback).Send();

    public void SendTestEcoRequest(int day, int battleCount, float winRate, float spendTimeOpenChest, Action<Test_ComplicatedResponse>? callback = null) =>
        new Test_ComplicatedRequestAndResponseHandler(day, battleCount, winRate, spendTimeOpenChest, callback).Send();

    /// <summary>
    /// Sent directly, without a handler, so a caller has no callback to wait for.
    /// </summary>
    public void SendUpdateUserStateRequest() => Send(new SendNotifyStateChangeRequest());

    /// <summary>Refreshes the figures of the resource bar.</summary>
    public void UpdatePlayerStat()
    {
        // Both checks let handlers call this at any time, even when no UI manager or bar exists;
        // it then does nothing. The overloads with rewards have no such check and go straight to
        // the bar.
        if (OverlapUIManager.HasInstance && Screens.IsPanelExist<NewPlayerDataBarPanel>()) ResourceBar.UpdatePlayerInfo();
    }

    /// <summary>Refreshes the resource bar and lets the rewards fly to it.</summary>
    public void UpdatePlayerStat(FinalRewardData? rewards, bool hasOriginPos = false, Vector3 worldPos = default) =>
        ResourceBar.UpdatePlayerInfo(rewards, hasOriginPos, worldPos);

    /// <inheritdoc cref="UpdatePlayerStat(FinalRewardData?, bool, Vector3)"/>
    public void UpdatePlayerStat(SingleFinalRewardData reward, bool hasOriginPos = false, Vector3 worldPos = default) =>
        ResourceBar.UpdatePlayerInfo(reward, hasOriginPos, worldPos);

    public void UpdateChestList()
    {
        // The popup is closed first, so it does not stay open over a list that is being refreshed.
        Screens.ClosePopupDirectly("ChestInfoPanel");
        InitChestList();
    }

    /// <summary>
    /// Changes no data; it only tells listeners that the chests must be shown anew.
    /// </summary>
    public void InitChestList() => ClientDataController.Instance.NotifyChanged(PlayerChange.Chests);

    /// <summary>Adds a chest's gold, diamonds and cards to the client's copy of the player, without a request.</summary>
    public void AddRewardToPlayer(ChestRewardData rewards)
    {
        // Slots are added one by one: money 100, diamond 5 and a card slot with Param0 12 and
        // NumberOfData 3 give 100 gold, 5 diamonds and 3 pieces of card 12. Other slot types are
        // skipped. The player must already have its playerDBEntity when gold or diamonds are
        // added. No change notice is sent, so the caller has to refresh the screens.
        var player = Player;
        foreach (var slot in rewards.Slots)
        {
            if (slot.TypeOfReward == RewardType.money) player.playerDBEntity!.AccountMoney += slot.NumberOfData;
            else if (slot.TypeOfReward == RewardType.diamond) player.playerDBEntity!.AccountDiamond += slot.NumberOfData;
            else if (slot.TypeOfReward == RewardType.card) OwnedCard(player, slot.Param0).CardPiece += slot.NumberOfData;
        }
    }

    /// <summary>
    /// Finds the player's entry for a card, or adds one, so the caller can add pieces without
    /// checking for ownership. A missing card dictionary is created on the way.
    /// </summary>
    private static CardDBEntity OwnedCard(PlayerData player, int cardId)
    {
        if ((player.playerCard ??= []).TryGetValue(cardId, out var card)) return card;
        card = player.playerCard[cardId] = new CardDBEntity { CardID = cardId };
        // A new card starts at the lowest level of its rarity. The card needs a row in the card
        // table and its rarity one in the rarity table, or this line throws.
        card.CardLevel = CardRarityExcelManager.Instance.GetDataByRarity(card.cardExcel!.rarityType)!.minLevel;
        return card;
    }
}
