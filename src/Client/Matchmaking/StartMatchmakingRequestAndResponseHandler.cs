using Engine;

namespace ZarnGame.Client;

/// <summary>Asks the server for a battle. The answer only says that the player is queued; <see cref="StartMatchmakingEventHandler"/> goes on.</summary>
/// <param name="otherParam">What the mode needs: a friend's room, a campaign id, an event's key.</param>
public sealed class StartMatchmakingRequestAndResponseHandler(
    int deckID, EGameMode enqueueMode, List<string>? otherParam = null, Action<StartMatchmakingResponse>? callback = null,
    bool needAd = false, int adKey = -1, bool isRewarded = false)
    : TemplateRequestAndResponseHandler<StartMatchmakingResponse>(callback)
{
    private const string Category = "UIMatchMaking";

    private Routine? timeOut;

    /// <summary>An entry fee. It is checked before sending and paid when the server agrees, unless an advert pays for the start.</summary>
    public GameOPBase? Fee { get; init; }

    private static BattleFlow Flow => BattleFlow.Instance;

    /// <summary>The server forgets a search when its connection ends.</summary>
    public override bool IsWantedAfterReconnect => false;

    public override void Send()
    {
        if (Player.playerDeck?.GetValueOrDefault(deckID) is { } deck && ComplaintAbout(deck) is { } complaint)
        {
            if (Screens.PopupDirectly<OneButtonPopUpPanel>() is { } message) message.InitPanel(complaint);
            return;
        }
        if (enqueueMode == EGameMode.PvAISpecialSingleMode && !Accept(CheckSingleEvent())) return;
        if (Fee is not null && !needAd && !Accept(Fee.check(Player))) return;
        if (enqueueMode != EGameMode.KnockoutFairFight && KnockoutUI.NextMatch is { IsWaiting: true } match)
            Screens.Ask(KnockoutUI.TextOf("MatchWaits", KnockoutUI.DateText(match.Until)), Search);
        else Search();
    }

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowLifeTimeMessage(errorCode.getDisplayString());

    protected override void Handle(StartMatchmakingResponse response)
    {
        timeOut?.Stop();
        if (response.shouldUpdatePVEPermission) StoryPermissions.Store(response.newPVEPermission);
        if (!response.Result.IsGeneralSuccsess())
        {
            MatchSearch.OpenPopup?.SendMatchFail();
            MatchSearch.End(() => ErrorHandle_WithRes(response));
            return;
        }
        if (!needAd) Fee?.ApplyAsChecked(Player);
        // The match can overtake this answer, and then there is nothing left to cancel.
        if (!ConnectionController.isMatching || MatchSearch.OpenPopup is not { } popup) return;
        popup.EnableCancelMatchButton();
        popup.SendMatchSuccess();
    }

    private void ErrorHandle_WithRes(StartMatchmakingResponse response)
    {
        if (response is { Result: GameOPResultCode.AlreadyInRoomError, inRoomId: > 0 }) connectionController.ResumeBattle(response.inRoomId);
        var lacksPermission = response.Result == GameOPResultCode.PVEStoryPermissionNotEnough && enqueueMode == EGameMode.BattleCampaign;
        if (lacksPermission) StoryPermissions.Offer();
        else if (response.Result == GameOPResultCode.WaitingRoomNotExist) FriendFightWaitingRoomEventHandler.BackToLobby(response.Result);
        else ErrorHandle(response.Result);
    }

    private void Search()
    {
        if (MatchSearch.ShowsPopup(enqueueMode)) SendBehindPopup();
        else SendBehindBar();
    }

    private void SendBehindPopup()
    {
        var popup = Screens.GetPopupImplementing<IMatchWaitingPopup>();
        popup?.StartSendMatch();
        if (Flow.Place is PlayerPlace.Searching or PlayerPlace.Entering) return;
        Flow.Search();
        popup?.DisableCancelMatchButton();
        if (popup is null || Screens.PopupDirectly(popup.GetType(), SendNow) is null) SendNow();

        void SendNow()
        {
            // A reconnect or a logout may have ended the search while the popup came in.
            if (!ConnectionController.isMatching) return;
            timeOut = MatchSearch.AwaitAnswer();
            SendRequest();
        }
    }

    private void SendBehindBar()
    {
        if (Screens.FindLoaded(nameof(TransparentBar)) is { IsOpen: true }) return;
        Flow.Search();
        Screens.ShowBar<TransparentBar>();
        TransparentBar.LastCallShowClassType = GetType();
        SendRequest();
    }

    private void SendRequest() =>
        Send(new StartMatchmakingRequest(new ZezMM_PlayerInputData(null, enqueueMode, deckID, otherParam), needAd, adKey, isRewarded));

    private GameOPResultCode CheckSingleEvent() => otherParam is not [var eventId, ..] ? GameOPResultCode.Battle_PlayerNoDataToJoinRoom
        : Player.SingleBattle_Current?.ContainsKey(eventId) != true ? GameOPResultCode.StartSingleMode_NoCorrespondingEvent
        : GameOPResultCode.Success;

    /// <summary>Why the deck can't go into battle; <c>null</c> if it can.</summary>
    private static string? ComplaintAbout(DeckDBEntity deck)
    {
        var banned = BaseCardExcelManager.Instance.GetList().FindAll(static card => card.banThisCard);
        HashSet<int> held = [deck.CharacterCardId, .. deck.CardsInDeck.Values.Select(static card => card.CardId)];
        if (banned.Exists(card => held.Contains(card.id)))
        {
            var names = banned.Select(card => held.Contains(card.id) ? $"<color=#FF6666>{card.cardName}</color> " : $"{card.cardName} ");
            return $"{Localizer.GetLocalization(Category, "YouHaveBanCards")}\n\n{string.Concat(names)}";
        }
        return deck.CheckAllCardMatchDeckType() ? null : Localizer.GetLocalization(Category, "CardNotMatchDeckType");
    }
}
