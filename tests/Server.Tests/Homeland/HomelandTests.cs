/*
 * Checks homeland layouts end to end: a test sends edit, layout or piece requests through a
 * logged-in client, then reads the player data the server holds or the refusal code it answers
 * with. The test framework builds a new instance of the class for each test, so no test sees
 * another's server. Small builders at the end assemble the nested requests. Some tests first write
 * to the player data directly, to reach a balance or a state that requests alone would not give
 * them.
 */
using static ZarnGame.EHomelandEditMode;
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

public sealed class HomelandTests : IDisposable
{
    private readonly TestServer server = new();
    private readonly TestClient ann;

    public HomelandTests() => ann = server.LogIn(AccountStage.Veteran);

    /// <summary>
    /// Looked up anew on each use, so it follows edits and reconnects; take a copy of whatever must
    /// be compared with an earlier state.
    /// </summary>
    private List<PlayerUsingDecoDBEntity> Placed => ann.Data.playerDecoDeck![0].DecosInDeck;

    public void Dispose() => server.Dispose();

    [Fact]
    public void ANewPlayerGetsTheDefaultLayoutOnce()
    {
        var bob = server.LogIn();
        bob.Reconnect();

        var layout = Assert.Single(bob.Data.playerDecoDeck!).Value;
        Assert.Equal(1, bob.Data.GetDecoAllCount(layout.DeckBackgroundID));
        Assert.NotEmpty(layout.DecosInDeck);
        // Nothing may remain in stock of a placed decoration: the default layout uses up what the
        // new player was given of it.
        Assert.All(layout.DecosInDeck, deco => Assert.Equal(0, bob.Data.Get_RemainDecoCount(deco.decoID, 0)));
    }

    [Fact]
    public void EditsApplyInOrderAndNameTheSamePlacementsAfterALogout()
    {
        var (cottage, tree, before) = (Placed[0], Placed[1], Placed.Count);
        // With n placements at first, tent and sand make n + 2. The bricks take the place of the
        // sand on the same cell, so the number stays. Key 900, chosen by the client, lets the
        // third item move the tent added by the first, while 901 names nothing and has no effect.
        // The delete goes by key, although its corner is wrong, and leaves n + 1.
        ann.Do(Edit(
            Item(Add, Deco("Tent", 20, 5, key: 900), Deco("FloorSand", 20, 5)),
            Item(Add, Deco("FloorBricks", 20, 5)),
            Item(Change, Deco("Tent", 22, 6, key: 900), Deco("Tent", 1, 1, key: 901)),
            Item(Delete, Deco(cottage.decoID, 99, 99, cottage.playerUsingDecoKey))));

        Assert.True(PlayerUsingDecoDBEntity.IsDataEqual(tree, Placed[0]));
        Assert.Equal([("Tent", (22, 6), ann.Key), ("FloorBricks", (20, 5), ann.Key)], Placed[^2..].Select(deco => (deco.decoID, deco.Corner, deco.PlayerKey)));
        // An edit gives all placements new keys, counting on from the old ones: with 10 before,
        // keys 0 to 9 give way to 10 to 20.
        Assert.Equal(Enumerable.Range(before, before + 1), Placed.Select(deco => deco.playerUsingDecoKey));

        // An edit that was under way when the link broke is sent again with the keys of then.
        var tent = Placed[^2].playerUsingDecoKey;
        ann.Reconnect();
        ann.Do(Edit(Item(Change, Deco("Tent", 20, 5, tent))));
        Assert.Equal(("Tent", (20, 5)), (Placed[^2].decoID, Placed[^2].Corner));
    }

    [Fact]
    public void EditingALayoutAllDayLeavesNoStaleRecords()
    {
        // Two hundred floor cells make the layout large, so that records left behind by an edit
        // would add up quickly.
        ann.Do(Edit(Item(Add, [.. server.Run(static () => HomelandGrid.Cells.Take(200).ToList()).Select(static cell => Deco("FloorSand", cell.X, cell.Y))])));
        ann.Do(Edit(Item(Add, Deco("Tent", 20, 5))));
        for (var edit = 0; edit < 5; edit++)
        {
            // The key has to be read again for each request, because the edit before it has
            // renumbered the placements.
            ann.Do(Edit(Item(Change, Deco("Tent", 22, 6, Placed[^1].playerUsingDecoKey))));
            Assert.Equal((22, 6), Placed[^1].Corner);
            // The flat list of records must be as long as the layout; a surplus means that an edit
            // left old records behind.
            Assert.Equal(Placed.Count, ann.Data.playerNowUsingDecos!.Count);
            ann.Do(Edit(Item(Change, Deco("Tent", 20, 5, Placed[^1].playerUsingDecoKey))));
        }
    }

    [Fact]
    public void WhatWasOncePutOntoTheBoardIsNeverShownAndLeavesWithTheNextEdit()
    {
        // Written straight into the data, because an edit request would have to pass the placement
        // checks first.
        ann.Change(static data => data.playerDecoDeck![0].DecosInDeck.Add(Deco("Cottage", 3, 3)));
        var data = ann.Data;
        Assert.DoesNotContain(server.Run(() => data.GetPlayerHomeLand()!.facilities), static deco => deco.Corner == (3, 3));

        ann.Do(Edit(Item(Add, Deco("Tent", 20, 5))));
        Assert.DoesNotContain(Placed, static deco => deco.Corner == (3, 3));
    }

    [Fact]
    public void LayoutsAreBoughtRenamedAndGivenABackground()
    {
        // One diamond more than the price: the 1 left at the end shows that buying was paid for
        // once and that renaming and the background cost nothing.
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = GameDefinitions.Instance.HOMELAND_NEWDECK_NEED_DIAMOND + 1);
        ann.Do(Deck(EHomelandEditDeckMode.Buy));
        ann.Do(Deck(EHomelandEditDeckMode.ChangeName, 1, "Beach"));
        ann.Do(Deck(EHomelandEditDeckMode.ChangeBackground, 1, "Background002"));
        // After a restart the values below can only come from what was stored.
        server.Restart();

        var layout = ann.Data.playerDecoDeck![1];
        Assert.Equal((1, 1, "Beach", "Background002"), (ann.Player.AccountDiamond, layout.DeckIndex, layout.DecoDeckName, layout.DeckBackgroundID));
        Assert.Empty(layout.DecosInDeck);
    }

    [Fact]
    public void PiecesCombineUntilTooFewAreLeft()
    {
        var pieces = server.Run(static () => HomeLandFacilityExcelManager.Instance.GetDataByID("Windmill")!.decoRarityExcel!.requirNum);
        // One piece short of three sets. At 10 pieces a set that is 29: combining two takes 20 and
        // leaves 9, too few for the third.
        ann.Change(data => data.playerOwnedDecoPiecesData!["Windmill"].ownedPieces = 3 * pieces - 1);
        ann.Do(new DecoPieceCombineRequest("Windmill", 2));

        Assert.Equal((2, pieces - 1), (ann.Data.GetDecoAllCount("Windmill"), ann.Data.GetDecoPieceCount("Windmill")));
        Assert.Equal(DecoPieceNotEnough, ann.Refusal(new DecoPieceCombineRequest("Windmill", 1)));
    }

    [Fact]
    public void HostileRequestsAreRefused()
    {
        ann.Change(static data => data.playerDBEntity!.AccountDiamond = GameDefinitions.Instance.HOMELAND_NEWDECK_NEED_DIAMOND - 1);
        // The turned tent needs an object of its own, since changing the shared one would spoil
        // the other cases that use it.
        var (tent, turned, elsewhere) = (Deco("Tent", 20, 5), Deco("Tent", 20, 5), Item(Add, Deco("Tent", 20, 5)));
        turned.faceDir = (EDecoFaceDir)4;
        elsewhere.decoDeckIndex = -1;
        (RequestBase Request, GameOPResultCode Code)[] cases =
        [
            (new ChangePlayerNowUseDecoRequest(null), ChangeNowUseDeco_NoActionToDo),
            (Edit(elsewhere), Homeland_CantFindTargetDeck),
            (Edit(Item(Add, tent, Deco("Nothing", 0, 0))), ChangeNowUseDeco_NoDecoData),
            (Edit(Item(Add, tent, Deco("Castle", 0, 0))), ChangeNowUseDeco_NotEnoughStock),
            (Edit(Item(Change, Deco("Castle", 0, 0))), ChangeNowUseDeco_NotEnoughStock),
            (Edit(Item(Add, Deco("Background001", 0, 0))), ChangeNowUseDeco_NoDecoLayerFunctionData),
            (Edit(Item(Add, Deco("Tent", 34, 11))), ChangeNowUseDeco_OverLapBuilding),
            (Edit(Item(Add, Deco("Tent", int.MinValue, int.MinValue))), ChangeNowUseDeco_OverLapBuilding),
            (Edit(Item(Add, turned)), ChangeNowUseDeco_OverLapBuilding),
            (Edit(Item(Add, Deco("Tent", 15, 15))), ChangeNowUseDeco_OverLapBuilding),
            (Edit(Item(Add, tent, Deco("Tent", 21, 6))), ChangeNowUseDeco_OverLapBuilding),
            (Edit(Item(Add, Deco("Tent", 33, 11))), ChangeNowUseDeco_OverLapBuilding),
            (Edit(Item(Add, [.. Enumerable.Repeat(Deco("Tulips", 20, 5), 1495)])), ChangeNowUseDeco_OverLapBuilding),
            (Edit(Item(Add, [.. Enumerable.Repeat(tent, ChangePlayerNowUseDecoGOP.MostPlacements)])), ChangeNowUseDeco_OverLapBuilding),
            (new EditPlayerDecoDeckRequest(null), ChangeNowUseDeco_NoActionToDo),
            (Deck(EHomelandEditDeckMode.Buy), Homeland_HasNoEnoughDiamond),
            (Deck(EHomelandEditDeckMode.ChangeName, 7, "Mine"), Homeland_CantFindTargetDeck),
            (Deck(EHomelandEditDeckMode.ChangeName, 0, new('x', 101)), NameNotValidError),
            (Deck(EHomelandEditDeckMode.ChangeBackground, 0, "Tent"), ChangeNowUseDeco_NoDecoData),
            (Deck(EHomelandEditDeckMode.ChangeBackground, 0, "Background004"), ChangeNowUseDeco_PlayerDontHaveDeco),
            (new DecoPieceCombineRequest(null, 1), DecoPieceNotOwned),
            (new DecoPieceCombineRequest("Windmill", 0), DecoPieceNotEnough),
            (new DecoPieceCombineRequest("Windmill", -1), DecoPieceNotEnough),
            (new DecoPieceCombineRequest("Windmill", 429496730), DecoPieceNotEnough),
        ];

        // The requests run in order against the same player, so a case may rely only on what those
        // before it leave unchanged. The largest combine amount passes int.MaxValue once
        // multiplied by five or more, and must still count as too few pieces.
        Assert.Equal(cases.Select(one => one.Code), cases.Select(one => ann.Refusal(one.Request)));
    }

    /// <summary>
    /// The foreign owner is deliberate: the server has to put the sender's own key in its place,
    /// which the test of edit order checks.
    /// </summary>
    private static PlayerUsingDecoDBEntity Deco(string id, int x, int y, int key = 0) =>
        new() { PlayerKey = "somebody else", decoID = id, cornerPointZarnCordX = x, cornerPointZarnCordY = y, playerUsingDecoKey = key };

    /// <summary>
    /// Leaves the layout index unset, which addresses layout 0, the one that Placed reads.
    /// </summary>
    private static Homeland_EditDataItem Item(EHomelandEditMode mode, params PlayerUsingDecoDBEntity[] decos) =>
        new() { editMode = mode, newDecoCombination = [.. decos] };

    private static ChangePlayerNowUseDecoRequest Edit(params Homeland_EditDataItem[] items) => new([.. items]);

    private static EditPlayerDecoDeckRequest Deck(EHomelandEditDeckMode mode, int index = 0, string text = "") =>
        new(new() { editMode = mode, deckIndex = index, strParam = text });
}
