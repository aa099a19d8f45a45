/*
 * Plays through the homeland screens with clicks, drags and keys, then compares what is stored for
 * the player. The constructor launches a veteran and goes to the homeland, and xUnit creates a new
 * instance for each test, so no test sees another's edits. From there most tests call EnterEditor,
 * change the first layout and read it back through Stored. At finds the screen point of a homeland
 * cell with the camera of the running battle controller, so it works only while there is one, as
 * in the editor.
 */
using System.Numerics;
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;
using Relay;

namespace ZarnGame;

public sealed class HomelandRoadTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    public HomelandRoadTests()
    {
        ann = game.Launch(AccountStage.Veteran);
        Click("Home");
    }

    /// <summary>
    /// Looks up the first layout at each access, so an assertion sees the state of that moment. A
    /// bought layout has index 1 and is read directly.
    /// </summary>
    private List<PlayerUsingDecoDBEntity> Stored => ann.Stored.playerDecoDeck![0].DecosInDeck;

    public void Dispose() => game.Dispose();

    [Fact]
    public void APlayerDecoratesWithTheMouseAndTrainsOnThatGround()
    {
        var editor = EnterEditor();
        Click("Build", "Content/Building", "Windmill", "Combine");
        ann.Host.PressBack();
        ann.Host.Wait(0.4);

        // It appears under the board, and is refused there and on the cottage.
        Click("Windmill");
        Assert.False(editor.optionBar.btn_OK.interactable);
        ann.Host.Drag(At(7, 7), At(-4, 10));
        Assert.False(editor.optionBar.btn_OK.interactable);
        // The windmill goes to a free cell, and its stored corner must be the very cell clicked
        // here, (-5, 0).
        ann.Host.Click(At(-5, 0));
        Click("Place", "Types", "Content/Door", "RoseArch");
        ann.Host.Click(At(18, 20));
        Click("Turn", "Place", "Types", "Content/Floor", "FloorSand");
        // The drag paints the five cells from x = 10 to 14, and the click on (10, 20) takes the
        // first away again, so 11 to 14 are stored.
        ann.Host.Drag(At(10, 20), At(14, 20));
        ann.Host.Click(At(10, 20));
        Click("LayFloor");
        Assert.Equal(EBuildState.None, editor.nowState);

        // Holding the press picks up a building that already stands there, here the cottage. Stock
        // puts it away, so it must be missing from the stored layout.
        ann.Host.Hold(At(-3, 10.5f), 0.6);
        Click("Stock");
        MoveTheChair();
        Click("Back");
        Click("Layout0/Use");
        // Server and client both start again before the checks, so these see only what was really
        // saved.
        game.Restart();
        ann.Launch();
        ann.WaitFor<MainPanel>();

        Assert.DoesNotContain(Stored, deco => deco.decoID == "Cottage");
        Assert.Equal((-5, 0), Stored.Single(deco => deco.decoID == "Windmill").Corner);
        Assert.Equal(EDecoFaceDir.FaceLeft, Stored.Single(deco => deco.decoID == "RoseArch").faceDir);
        Assert.Equal([(11, 20), (12, 20), (13, 20), (14, 20)], Stored.Where(deco => deco.decoID == "FloorSand").Select(deco => deco.Corner));
        Assert.Equal((20, 8), Stored.Single(deco => deco.decoID == "Chair").Corner);

        ann.Do(static () => BattleBridgeController.Instance.Start1v1Battle_Local(0, -1));
        // The battle must have one view for each stored decoration, with every floor cell counted
        // on its own.
        Assert.Equal(Stored.Count, ann.Read(static () => ClientBattleControllerBase.Instance!.decoManager!.decoDic.Count));
    }

    [Fact]
    public void EditsSurviveAReconnectAndLeavingForTheShop()
    {
        EnterEditor();
        Click("Build", "Content/Floor", "FloorBricks", "Fill");
        ann.Host.Wait(1.5);
        Click("LayFloor", "Back");
        // Fill stores a separate entry for each cell it covers, so the count shows that the whole
        // ground was saved and not just a part.
        Assert.Equal(1494, Stored.Count(deco => deco.decoID == "FloorBricks"));

        EnterEditor();
        var isCut = false;
        // The assignment is the last operand, so it runs only for the first request that changes
        // the layout. That one is cut, and !isCut lets later ones pass, including a repeat of the
        // same request.
        ann.Links.CutWhen = (kind, part) =>
            !isCut && kind == PartKind.Request && part.Code == (int)RelayOperationCode.ChangePlayerNowUseDecoOperation && (isCut = true);
        MoveTheChair();
        ann.WaitUntilOnline();
        // Without this check the test could pass although the link was never cut.
        Assert.True(isCut);
        ann.Host.Wait(0.5);
        Click("Capsules");

        ann.WaitFor<ShopPanel>();
        Assert.True(ann.Read(static () => ConnectionController.Instance.commandCanRunImmediately));
        Assert.Equal((20, 8), Stored.Single(deco => deco.decoID == "Chair").Corner);
        // Leaving for the shop must also end the battle that runs behind the editor.
        Assert.Null(ann.Read(static () => ClientBattleControllerBase.Instance));
        Assert.True(ann.Stored.HasFlag("TutorialFreeGacha"));
        ann.Host.Wait(1);
        ann.Host.PressBack();
        ann.WaitFor<NewCardDeckPanel>();
        Assert.True(ann.Host.IsShown("Layout0"));
    }

    [Fact]
    public void AnEditIsKeptThoughTheGameIsClosedInTheEditor()
    {
        EnterEditor();
        MoveTheChair();
        // The chair goes there, back and there again, so the layout is right only if the last of
        // three edits is the one kept.
        MoveTheChair(back: true);
        MoveTheChair();
        // The key is read while the client still runs, because the account is looked up on the
        // server after the client has quit.
        var key = ann.Key;
        ann.Quit();
        game.Server.Step();

        Assert.Equal((20, 8), game.Server.StoredAccount(key).Data.playerDecoDeck![0].DecosInDeck.Single(deco => deco.decoID == "Chair").Corner);
    }

    [Fact]
    public void LayoutsAreBoughtAndNamedAndEscapeLeadsBackStepByStep()
    {
        // The player gets exactly the price of one layout, so the purchase must succeed with
        // nothing to spare.
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = GameDefinitions.Instance.HOMELAND_NEWDECK_NEED_DIAMOND);
        Click("NewLayout/Buy");
        ann.Host.Click(ann.WaitFor<TwoButtonPopUpPanel>().btnR.Object);
        ann.Host.Wait(0.5);
        Click("Layout1/Decorate", "Rename");
        var name = ann.Host.Find<ChangeNamePanel>().inputField;
        // The field is emptied first, so that the typed text is the whole name and not an addition
        // to the old one.
        ann.Do(() => name.Value = "");
        ann.Host.Type("Beach");
        ann.Host.PressKey(Key.Enter);
        ann.Host.Wait(0.5);
        Click("Build", "Content/Background", "Background002");
        Assert.Equal(("Beach", "Background002"), (ann.Stored.playerDecoDeck![1].DecoDeckName, ann.Stored.playerDecoDeck[1].DeckBackgroundID));

        var (editor, grabbed) = (ann.WaitFor<BuildHomeLandFacilityPanel>(), At(7, 7));
        ann.Host.Drag(grabbed, grabbed + new Vector2(120, 60));
        // Dragging free ground moves the view. At(7, 7) is worked out again with the moved camera
        // and must lie within 12 pixels of where the pointer let go.
        Assert.True(Vector2.Distance(grabbed + new Vector2(120, 60), At(7, 7)) < 12);

        Click("Build", "Content/Garden", "Cactus");
        // Each back press undoes one step: the chosen cactus, the list of facilities, then the
        // list of types. Only the fourth press leaves the editor, and the cactus, never placed,
        // must not be stored.
        foreach (var state in (EBuildState[])[EBuildState.SelectFacility, EBuildState.SelectType, EBuildState.None])
        {
            ann.Host.PressBack();
            Assert.Equal(state, editor.nowState);
        }
        ann.Host.PressBack();
        ann.WaitFor<NewCardDeckPanel>();
        ann.Host.FindText("Beach");
        Assert.Empty(ann.Stored.playerDecoDeck![1].DecosInDeck);
    }

    [Fact]
    public void ADoubleClickOpensATypeAndAnotherLeavesTheChosenBuildingInTheMiddle()
    {
        var editor = EnterEditor();
        Click("Build");
        DoubleClick("Content/Building");
        Assert.Equal(EBuildState.SelectFacility, editor.nowState);

        DoubleClick("Tent");
        Assert.Equal(EBuildState.BuildingNew, editor.nowState);
        // The second click must not carry the tent away, so its Turn button has to stay within 160
        // pixels of x = 960.
        Assert.InRange(HeadlessHost.MiddleOf(ann.Host.Find("Turn")).X, 800, 1120);

        void DoubleClick(string name)
        {
            // The place is looked up once, so the second click hits whatever the first one has
            // brought to that spot.
            var place = HeadlessHost.MiddleOf(ann.Host.Find(name));
            ann.Host.Click(place);
            ann.Host.Wait(0.1);
            ann.Host.Click(place);
            ann.Host.Wait(0.5);
        }
    }

    [Fact]
    public void TheCatalogueSortsAndCombinesAll()
    {
        var pieces = ann.Read(static () => HomeLandFacilityExcelManager.Instance.GetDataByID("Windmill")!.decoRarityExcel!.requirNum);
        // Enough for two windmills with 3 pieces left: if one took 10, the 23 pieces would give x2
        // and 3/10. This needs a price above 3, or the rest would make another.
        ann.Change(data => data.playerOwnedDecoPiecesData!["Windmill"].ownedPieces = 2 * pieces + 3);
        Click("Catalogue", "Sort", "Sort");
        var catalogue = ann.WaitFor<HomelandIllustrationPopup>();
        Assert.Equal(["Castle", "Circus", "Windmill", "Bakery", "Cottage", "Tent"], catalogue.IDsort);

        ann.Host.Click(ann.Host.Find("Windmill").GetComponentInChildren<ButtonAnimationComponent>()!.Object);
        var card = ann.WaitFor<HomelandFacilityInfoPopup>();
        Click("CombineAll");
        Assert.Equal("x2", ann.WaitFor<SingleRewardPopupV2>().txtNum.Content);
        Assert.Equal(("2", $"3/{pieces}"), (card.txt_OwnCount.Content, card.txt_Piece.Content));
    }

    [Fact]
    public void TheFirstVisitShowsATipAndLeadsToCapsulesOfDecorations()
    {
        var before = Holdings();
        ann.Change(static data =>
        {
            data.ClearFlag(PlayerData.SkipFirstVisits);
            data.playerDBEntity!.AccountGachaTicket = 1;
        });
        ann.Host.Wait(1.5);
        // The flag is set again only after the wait, which gives the tip time to appear while the
        // flag is missing.
        ann.Change(static data => data.SetFlag(PlayerData.SkipFirstVisits, "true"));
        ann.Host.PressBack();
        Click("Capsules");
        Assert.True(ann.Stored.HasFlag("MentionHomeland"));

        ann.WaitFor<ShopPanel>();
        Click($"DecoGacha_{ann.Data.GetShopByShopId("DecoGacha")!.slotTable.Keys.First()}");
        ann.Host.Click(ann.Host.FindText("Carousel").Object);
        Assert.False(ann.WaitFor<HomelandFacilityInfoPopup>().btn_Combine1.Object.ActiveInHierarchy);
        ann.Host.PressBack();
        ann.Host.Click(ann.WaitFor<BuyingGachaInfoPanel>().confirmButton);
        ann.WaitFor<GetGachaRewardPopup>();
        Assert.True(Holdings() > before);

        // Adds whole decorations and pieces, so the total grows whichever of the two the draw
        // gives.
        int Holdings() =>
            ann.Stored.playerOwnedDecoData!.Values.Sum(deco => deco.ownAmount) + ann.Stored.playerOwnedDecoPiecesData!.Values.Sum(deco => deco.ownedPieces);
    }

    [Fact]
    public void ABattleThatInterruptsTheEditorKeepsItsEdits()
    {
        EnterEditor();
        MoveTheChair();
        ann.Do(static () => BattleBridgeController.Instance.Start1v1Battle_Local(0, -1));
        ann.Host.Wait(0.5);

        // Place was clicked but the editor was never left by Back, so the edit must be stored even
        // when a battle cuts in.
        Assert.Equal((20, 8), Stored.Single(deco => deco.decoID == "Chair").Corner);
        Assert.IsType<ClientLocalBattleController>(ann.Read(static () => ClientBattleControllerBase.Instance));
    }

    [Fact]
    public void ABattleThatBeginsWhileDecoratingKeepsTheEditsAndLeadsBack()
    {
        var editor = EnterEditor();
        MoveTheChair();
        var fighter = new Fighter(ann).Search();
        Fighter.PlayUntil(() => fighter.IsAsked, fighter);
        Assert.False(editor.IsShow);

        var battle = fighter.Battle!;
        var seat = battle.GetSelfPlayerBase()!.playerIndex;
        // Conceding from the player's own seat ends the match early, which brings up the result
        // and its NextGame button.
        ann.Do(() => battle.playerInputs[seat].handler!.Concede(seat, EConcedeAction.WantToConcede, out _));
        Fighter.PlayUntil(() => fighter.SeesResult, fighter);
        ann.Host.Click("NextGame");
        ann.WaitFor<MatchIsMakingPanel>();
        // The search for the next match lies over the homeland's layout list, the screen from
        // which the editor was entered.
        Assert.IsType<NewCardDeckPanel>(ann.Read(static () => OverlapUIManager.Instance.currentPanel));
        Assert.Equal((20, 8), Stored.Single(deco => deco.decoID == "Chair").Corner);
    }

    private BuildHomeLandFacilityPanel EnterEditor()
    {
        Click("Layout0/Decorate");
        return ann.WaitFor<BuildHomeLandFacilityPanel>();
    }

    /// <summary>Holds the chair of the default layout by its seat, and drags it on with the same press.</summary>
    private void MoveTheChair(bool back = false)
    {
        // The same offset is added to both ends of the drag, so it chooses where the chair is
        // gripped without changing how many cells it moves.
        var seat = new Vector2(0, 16);
        ann.Host.Press((back ? At(20, 8) : At(18, 4)) + seat);
        ann.Host.Wait(0.6);
        ann.Host.MoveTo((back ? At(18, 4) : At(20, 8)) + seat);
        ann.Host.Release();
        Click("Place");
    }

    private Vector2 At(float x, float y) => ann.Read(() =>
        ScreenPoints.FromWorld(BattleDisplayUtilities.getPositionByHomeSlot(x, y), ClientBattleControllerBase.Instance!.battleCamera));

    /// <summary>
    /// Clicks the names in order and waits after each, because a later name often exists only on
    /// the screen that the earlier click opens.
    /// </summary>
    private void Click(params string[] names)
    {
        foreach (var name in names)
        {
            ann.Host.Click(name);
            ann.Host.Wait(0.5);
        }
    }
}
