/*
 * Gives testers a form whose buttons send requests or open screens, with the input fields as
 * parameters. The cheats share the run key in inputMainKey: it is loaded with
 * OnClick_LoadCurrentMainKey or typed in, and WithMainKey refuses to act without a number.
 * Requests that get ShowCode as their callback report the server's result code in a message.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>For testers: scores of the single battle, and some other requests. Most need a server that was started for developers.</summary>
public class TestSingleBattlePopup : UIPopupBase
{
    [Part] private InputField inputMainKey = null!;
    [Part] private InputField inputScore = null!;
    [Part] private InputField inputUseItemID = null!;
    [Part] private InputField inputC1 = null!;
    [Part] private InputField inputC2 = null!;
    [Part] private InputField inputC3 = null!;
    [Part] private InputField inputZezBattle = null!;
    [Part] private InputField inputChat = null!;
    [Part] private InputField inputEnterRoom_Pkey = null!;
    [Part] private InputField inputEnterRoom_RoomId = null!;

    /// <summary>
    /// Without a current run the field gets the text "No Event!", which isn't a number, so the
    /// cheat buttons then answer "No Main Key".
    /// </summary>
    public void OnClick_LoadCurrentMainKey() =>
        new GetSingleBattleInfoRequestAndResponseHandler(response => inputMainKey.Value = response.SingleBattle_Current?.key.ToString() ?? "No Event!").Send();

    public void OnClick_CheatFinishFight() => WithMainKey(key =>
    {
        // 9840 is sent as the score, while 98x or an empty field shows the message and sends
        // nothing.
        if (long.TryParse(inputScore.Value, out long score)) Cheat(ESingleBattleCheatType.FinishBattle, key, score);
        else Screens.ShowMessage("No score");
    });

    public void OnClick_CheatClearScore() => WithMainKey(static key => Cheat(ESingleBattleCheatType.ClearScore, key, 0));

    public void OnClick_LeaderBoard() => Screens.PopupDirectly<SingleBattle_LeaderBoardPopup>();

    /// <summary>Logs in to the social network, and offers to bind the account if it belongs to another user there.</summary>
    public void OnClick_SNFriendLeaderBoard() => WithMainKey(static _ => SingleBattle_LeaderBoardPopup.WhenLoggedIn(static user =>
    {
        // Nothing more is needed if this user's ID is already the connected one; only a different
        // ID leads to the request for binding data.
        if (Player.playerDBEntity!.ConnectedSNID_OnlyForSNFriend != user.UserId) new GetPreviusBindingAccountDataRequestAndResponseHandler(user.UserId).Send();
    }));

    public void OnClick_GetAllPlayerItems() => new TutorialCheatRequestAndResponseHandler("GetAllItems", skipFlag: true, ShowCode).Send();

    public void OnClick_GetAllPlayerDeco() => new TutorialCheatRequestAndResponseHandler("GetAllDecos", skipFlag: true, ShowCode).Send();

    public void OnClick_UseItem() => new UsePlayerItemRequestAndResponseHandler(inputUseItemID.Value, 1).Send();

    public void OnClick_CustomLog() => new PlainRequest<CustomLogResponse>(new CustomLogRequest(inputC1.Value, inputC2.Value, inputC3.Value)).Send();

    /// <summary>
    /// Fights with the player's first normal deck and passes the field's text on as it is.
    /// </summary>
    public void OnClick_ZezBattle() =>
        new StartMatchmakingRequestAndResponseHandler(Player.GetFirstDeckByType(EDeckType.Normal).Key, EGameMode.BattleCampaign, [inputZezBattle.Value]).Send();

    public void OnClick_TestChat()
    {
        // The join goes first, so that the chat line finds the player in the lottery's chat.
        new ChatInLotteryRequestAndResponseHandler(ELotteryChatOpMode.Join).Send();
        new ChatInLotteryRequestAndResponseHandler(ELotteryChatOpMode.Chat, inputChat.Value).Send();
    }

    public void OnClick_OpenLottery() => Screens.ClosePopupDirectly<TestSingleBattlePopup>(static () => LobbyFeatures.Open("lottery"));

    public void OnClick_SendShareGift() => new PlainRequest<UserSendShareGiftResponse>(new UserSendShareGiftRequest("123", "TestShareGift1", ["2"])).Send();

    /// <summary>
    /// A room ID that isn't a number is sent as 0, and so is an empty field.
    /// </summary>
    public void OnClick_EnterRoom() => new Test_EnterSpecificRoomRequestAndResponseHandler(
        inputEnterRoom_Pkey.Value, int.TryParse(inputEnterRoom_RoomId.Value, out int room) ? room : 0).Send();

    public void OnClick_Close() => Screens.ClosePopupDirectly<TestSingleBattlePopup>();

    /// <summary>
    /// Runs the action only if the key field holds a whole number; otherwise it shows a message and
    /// nothing is sent.
    /// </summary>
    private void WithMainKey(Action<int> act)
    {
        if (int.TryParse(inputMainKey.Value, out int key)) act(key);
        else Screens.ShowMessage("No Main Key");
    }

    /// <summary>
    /// The run key travels as the cheat's int parameter and the score as its long one. The handler
    /// needs the key again to clear the local score when the answer has no event data.
    /// </summary>
    private static void Cheat(ESingleBattleCheatType type, int runKey, long score) =>
        new Test_SingleBattleCheatRequestAndResponseHandler(type, runKey, score, ShowCode).Send();

    /// <summary>
    /// Takes the base type, so that it can serve as the callback for different response types.
    /// </summary>
    private static void ShowCode(ResponseBase response) => Screens.ShowMessage($"{response.ResultCode}");

    /// <summary>Sends a request as it is, and shows the name of its result code.</summary>
    private sealed class PlainRequest<T>(RequestBase request) : TemplateRequestAndResponseHandler<T>(ShowCode) where T : ResponseBase
    {
        public override void Send() => Send(request);
    }
}
