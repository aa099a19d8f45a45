/*
 * Runs each listed operation twice, once losing the request and once losing the response, and
 * clicks twice each time. A case method brings the game to the point just before the click and
 * returns the click, a counter, the expected gain and the sign that the answer is shown. The
 * shared test then arms the cut, clicks, waits for the connection and compares the counter. To add
 * an operation, write its case method and enter it in the dictionary.
 */
using Engine;
using Morvia.Game.Entity;
using Relay;

namespace ZarnGame;

/// <summary>What a screen shows when the link breaks after a click: before the server has executed the request, or when its answer is on the way.</summary>
public sealed class LostAnswerScreenTests : IDisposable
{
    private static readonly DateTime DayOfTheTerritoryWar = new(2026, 1, 8, 12, 0, 0);

    private readonly TestGame game = new(startedAt: DayOfTheTerritoryWar);
    private readonly TestPlayer ann;
    /// <summary>
    /// Static, because xUnit reads the theory's data without an instance. The entries therefore
    /// take the test as an argument, and a case is prepared when its own test runs.
    /// </summary>
    private static readonly Dictionary<RelayOperationCode, Func<LostAnswerScreenTests, Case>> Cases = new()
    {
        [RelayOperationCode.UserSendShareGiftOperation] = static test => test.Gift(),
        [RelayOperationCode.SendMailOperation] = static test => test.LetterToTheUnion(),
        [RelayOperationCode.UserSendMailToAdminOperation] = static test => test.LetterToTheOperator(),
        [RelayOperationCode.GetTerritoryReplayOperation] = static test => test.TerritoryReplays(),
        [RelayOperationCode.GetSimpleReplayListOperation] = static test => test.LinkedReplay(),
        [RelayOperationCode.CompeleteMedalAchieveOperation] = static test => test.Medal(),
        [RelayOperationCode.UnionCard_ReceiveCardOperation] = static test => test.CopiesFromTheUnion(),
        [RelayOperationCode.InputInvitationCodeOperation] = static test => test.InvitationCode(),
        [RelayOperationCode.UnionGift_ReceiveGiftOperation] = static test => test.GiftToTheUnion(),
    };

    public LostAnswerScreenTests()
    {
        ann = game.LogIn(AccountStage.Veteran);
        ann.Do(static () => OverlapUIManager.Instance.ShowPanel<MainPanel>());
        ann.WaitFor<MainPanel>();
    }

    private static OverlapUIManager Screens => OverlapUIManager.Instance;

    /// <summary>
    /// Pairs the nine operations with both kinds of loss, which makes 18 runs.
    /// </summary>
    public static MatrixTheoryData<RelayOperationCode, PartKind> Losses => new(Cases.Keys, [PartKind.Request, PartKind.Response]);

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Losses))]
    public void ASecondClickChangesNothingAndTheScreenShowsTheAnswer(RelayOperationCode code, PartKind lost)
    {
        // Preparation comes before the cut is armed, so its own requests pass, and before the
        // first count, so its effects aren't taken for a gain.
        var tried = Cases[code](this);
        var before = tried.Count();
        var isCut = false;
        // Cuts at the first matching part and sets isCut in the same expression. Later parts pass,
        // which lets the repeated request get through after the reconnect.
        ann.Links.CutWhen = (kind, part) => !isCut && kind == lost && part.Code == (int)code && (isCut = true);

        // Both before the break shows, which takes seconds on a network.
        using (ann.Host.World.Enter())
        {
            tried.Click();
            tried.Click();
        }
        ann.WaitUntilOnline();

        Assert.True(isCut, "The request wasn't sent");
        ann.WaitFor(tried.IsShown, "the answer is shown");
        // A lost request has to be executed after the reconnect, while a lost response belongs to
        // one already executed. Both must end with the same single gain: 5 gifts become 4, not 3
        // and not 5.
        Assert.Equal(tried.Gain, tried.Count() - before);
    }

    private Case Gift()
    {
        ann.Do(static () =>
        {
            Screens.GetPopup<SendShareGiftPopup>().SetData(PlayerItemExcelManager.Instance.GetDataByID("UnionGift")!);
            Screens.PopupDirectly<SendShareGiftPopup>();
        });
        Click(ann.WaitFor<SendShareGiftPopup>().friendPrefabList[0].Object);
        return new(Clicking("Send"), () => ann.Stored.playerItems["UnionGift"].itemNum, -1, IsClosed<SendShareGiftPopup>);
    }

    private Case LetterToTheUnion()
    {
        var mate = game.Server.LogIn(AccountStage.Veteran);
        game.Server.Run(() =>
        {
            var union = game.Server.Get<Unions>().Of(game.Server.Server.Accounts[ann.Key])!;
            union.Member(ann.Key)!.Title = UnionTitle.Co_leader;
            game.Server.Get<Unions>().Announce(union);
        });
        Write<SendUnionMailPopup>();
        // Counted in the mailbox of another member, since that is where a second execution would
        // leave a second letter.
        return new(Clicking("Send"), () => mate.Data.playerMail!.Count, 1, IsClosed<SendUnionMailPopup>);
    }

    private Case LetterToTheOperator()
    {
        Write<SendMailToServerPanel>();
        return new(Clicking("Send"), () => game.Server.Run(() => game.Server.Get<OperatorInbox>().Count($"")), 1, IsOpen<OneButtonPopUpPanel>);
    }

    private Case TerritoryReplays()
    {
        OpenUnion("TerritoryTab");
        // Fetching replays changes nothing that could be counted, so count and gain are 0 and the
        // test rests on what the screen shows.
        return new(Clicking("Replays"), static () => 0, 0, () => IsOpen<TerritoryReplayPopup>() && !IsLoading());

        // An open popup isn't enough, as it may still be waiting for its list. It is looked up
        // once IsOpen has held, since && stops at the first false.
        bool IsLoading() => ann.Host.Find<TerritoryReplayPopup>().connectingImage.Active;
    }

    private Case LinkedReplay()
    {
        var store = game.Server.Get<ReplayStore>();
        var record = ann.Read(static () => SampleReplays.Record(seed: 2));
        var key = game.Server.Run(() => store.Add(record, new BattleSetting()));
        ann.Do(static () => Screens.PopupDirectly<CheckToWatchReplayPopup>());
        var popup = ann.WaitFor<CheckToWatchReplayPopup>();
        // Init with the key stands in place of a button here, as it is what asks for the replay.
        return new(() => popup.Init(key), static () => 0, 0, () => popup.replayPanel.Object.Active);
    }

    private Case Medal()
    {
        ann.Do(PlayerInfoPanel.OpenOwn);
        ann.WaitFor<PlayerInfoPanel>();
        Click(ann.Host.Find("Achievements"));
        return new(Clicking("Collect"), () => ann.Stored.playerMedals.Count, 1, IsOpen<SingleRewardPopupV2>);
    }

    private Case CopiesFromTheUnion()
    {
        var card = ann.Read(() => ann.Data.playerCard!.Values.First(static card => card.cardExcel!.rarityType == CardRarityType.normal).CardID);
        // The cards are asked for first and the clock is moved on before the tab opens, so that
        // there are copies to collect.
        ann.Do(() => ConnectionController.Instance.SendUnionAskCardRequestNew(card));
        game.MoveDate(TimeSpan.FromHours(5));
        OpenUnion("Tabs/RequireCard");
        return new(Clicking("Collect"), () => ann.Stored.playerCard![card].CardPiece, 10, IsOpen<GetSingleCardPanel>);
    }

    private Case InvitationCode()
    {
        // The code has to belong to another account, so a second player is logged in just to
        // supply it.
        var friend = game.Server.LogIn();
        ann.Do(static () => Screens.ShowPanel<InvitationCodePanel>());
        ann.WaitFor<InvitationCodePanel>().OnClick_Tab(1);
        // The click selects the field that the typed text goes to.
        Click(ann.Host.Find("Code"));
        ann.Host.Type(friend.Player.invitationCode);
        return new(Clicking("Send"), () => ann.Stored.playerChest!.Count, 1, IsOpen<SingleRewardClickOkToGetPopup>);
    }

    private Case GiftToTheUnion()
    {
        game.Server.Run(() =>
        {
            var account = game.Server.Server.Accounts[ann.Key];
            game.Server.Get<UnionGifts>().Give(game.Server.Get<Unions>().Of(account)!, account.Player, "Sparkle");
        });
        OpenUnion("CollectGift");
        // The package given above is the newest, so it is taken from the end of the list.
        var gift = ann.Host.Find<ChatSubPanel>().Object.GetComponentsInChildren<UnionGiftPackageObject>()[^1];
        var diamonds = game.Server.AmountOf(RewardType.diamond, static () => UnionSharedGiftExcelManager.Instance.GetDataByID("Sparkle")!.rewardList);
        return new(
            gift.receiveButton.CallBackFunction.Invoke, () => ann.Stored.playerDBEntity!.AccountDiamond, diamonds, IsOpen<GetGuildSharedPlayerItemPanel>);
    }

    private void OpenUnion(string tab)
    {
        ann.Do(static () => LobbyFeatures.Open("union"));
        ann.WaitFor<UnionPanel>();
        Click(ann.Host.Find(tab));
    }

    private void Write<TPopup>() where TPopup : UIPopupBase
    {
        ann.Do(static () => Screens.PopupDirectly<TPopup>());
        ann.WaitFor<TPopup>();
        Click(ann.Host.Find("Letter"));
        ann.Host.Type("Boss at eight");
    }

    /// <summary>
    /// Finds the button and binds its callback now, while the screen is open. Both clicks then call
    /// the same callback, even if the first has closed or covered the popup.
    /// </summary>
    private Action Clicking(string name) => ann.Host.Find(name).GetComponent<ButtonAnimationComponent>()!.CallBackFunction.Invoke;

    /// <summary>
    /// Used while preparing a case: it waits for the answers, so nothing is still on its way when
    /// the cut is armed.
    /// </summary>
    private void Click(SceneObject target)
    {
        ann.Host.Click(target);
        ann.Host.Wait(0.6);
        ann.WaitForAnswers();
    }

    /// <summary>
    /// Asks whether the panel exists before fetching it, because GetPanel can load one that isn't
    /// there yet.
    /// </summary>
    private bool IsOpen<TPopup>() where TPopup : UIBase => ann.Read(static () => Screens.IsPanelExist<TPopup>() && Screens.GetPanel<TPopup>().IsOpen);

    /// <summary>
    /// Also true for a popup that was never opened, so a case that uses it must have opened the
    /// popup first.
    /// </summary>
    private bool IsClosed<TPopup>() where TPopup : UIBase => !IsOpen<TPopup>();

    /// <param name="Count">What a second execution would change again.</param>
    /// <param name="Gain">By how much one execution changes it.</param>
    private sealed record Case(Action Click, Func<int> Count, int Gain, Func<bool> IsShown);
}
