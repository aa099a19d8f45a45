/*
 * Checks how homeland decorations are placed, drawn and carried into battles. All tests but one
 * open the editor through Open, with layouts built by Deco, and examine the returned controller
 * and its decorations directly instead of clicking. The remaining one lets two players fight a
 * match opened on the server. Each test has a TestGame of its own, disposed with the test class.
 */
using System.Numerics;
using Engine;
using Morvia.Game.Entity;
using Morvia.Game.EntityData;
using SkiaSharp;

namespace ZarnGame;

public sealed class HomelandStageTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheRivalSeesTheGroundTooAlsoAfterARestart()
    {
        var (ann, bob) = (game.LogIn(), game.LogIn());
        ann.Change(static data =>
        {
            data.playerSetting!.IsUsingHomeLandMap = true;
            data.playerDecoDeck![0].DecosInDeck = [Deco("Cottage", 20, 0), Deco("FloorSand", 1, 20)];
        });
        game.Server.Run(() =>
        {
            var mode = game.Server.Get<PracticeMode>();
            return game.Server.Get<BattleRooms>().Open(mode, [.. new[] { ann.Key, bob.Key }.Select(key =>
                new Participant(mode.MakeEntry(game.Server.Get<AccountTable>()[key], 0, []), 0))]);
        });
        Fighter[] fighters = [new(ann), new(bob)];
        // Both fighters must be past their first turn, so that bob comes back to a battle already
        // under way.
        Fighter.PlayUntil(() => fighters.All(static fighter => fighter.Turn > 1), fighters);
        bob.Restart();
        bob.LogIn();
        fighters[1].ResumeAfterLogin();
        bob.WaitFor(() => fighters[1].Battle is { slotBehaTable.Count: > 0 }, "the battle is resumed");

        // The layout names the cottage first, yet both clients must list the floor first, and
        // bob's must do so after his restart.
        Assert.All(fighters, fighter => Assert.Equal(["FloorSand", "Cottage"], fighter.Battle!.decoManager!.decoDic.Values.Select(deco => deco.decoID)));
    }

    [Fact]
    public void OnlyABuildingThatHidesASlotFades()
    {
        // Four decorations give three opacities, as no view is expected for the unknown ID. Of the
        // lighthouses only the one at (8, 1) hides a slot and drops to 100.
        var editor = Open(Deco("Lighthouse", 8, 1), Deco("Lighthouse", 0, 8), Deco("Lighthouse", 20, 0), Deco("Unknown", 3, 20));

        Assert.Equal([100, 255, 255], Opacities(editor.Decorations));
        BattleDecorationCreater later = new();
        later.InitDecoObjects(editor, editor.Decorations.homeLandData, halfClear: true);
        Assert.Equal([100, 255, 255], Opacities(later));
        // A battle slot is two homeland cells wide and deep, so slot (3, 2) is tested as cell (6,
        // 4).
        Assert.All(editor.slotBehaTable, column => Assert.All(column.Value.Keys, y => Assert.True(HomelandGrid.IsInBattleSlot(2 * column.Key, 2 * y))));

        static IEnumerable<int> Opacities(BattleDecorationCreater decorations) =>
            decorations.decoDic.Keys.Select(static view => (int)view.spriteRenderers!.Color.Alpha);
    }

    [Fact]
    public void TheBotsShowNoSlotPicturesOverTheEditor()
    {
        var ann = game.LogIn();
        var editor = Open(ann);
        foreach (var (x, column) in editor.slotBehaTable)
        {
            // Lights up every slot as an arrival would, so a picture made for any of them would be
            // found below.
            foreach (var y in column.Keys) new SlotArrival(editor, 0, new(x, y)).LightUp(static () => { });
        }

        Assert.Empty(DisplayerHandler.Instance.UI_Parent!.Object.GetComponentsInChildren<BattleStaySlot>());
    }

    [Fact]
    public void FootprintsFollowTheFacingAndTerrainMayLieUnderAnything()
    {
        var editor = Open(Deco("Cottage", 20, 0, EDecoFaceDir.FaceLeft));

        // Facing left, the cottage covers 2 by 3 cells, x 20 to 21 and y 0 to 2. So (21, 2) is
        // taken and (22, 0) is free, while the pond, being terrain, may share the cottage's cells.
        Assert.True(IsRefused("Chair", 21, 2));
        Assert.False(IsRefused("Chair", 22, 0));
        Assert.False(IsRefused("Pond", 20, 0));
        Assert.False(IsRefused("Pond", 6, 6));
        Assert.True(IsRefused("Pond", 30, 11));

        bool IsRefused(string id, int x, int y)
        {
            var preview = editor.Decorations.CreateOneFakeDeco(HomeLandFacilityExcelManager.Instance.GetDataByID(id)!);
            return editor.ShowFakeBuildingRange(preview, new(x, y), preview.GetBuildingScale());
        }
    }

    [Fact]
    public void ClearingPaintedFloorsBringsBackThePlacedOnes()
    {
        var decorations = Open(Deco("FloorSand", 20, 0)).Decorations;
        var (sand, bricks) = (Deco("FloorSand", 0, 0).excel!, Deco("FloorBricks", 0, 0).excel!);
        decorations.FullFillFloor(bricks);
        // A cell refuses the floor it already has, so the result tells which floor lies there:
        // bricks after the fill, then sand again at (20, 0) once the painting is cleared.
        Assert.False(decorations.CreateOneFakeFloor(bricks, (20, 0)));

        decorations.ClearFakeFloor();
        Assert.False(decorations.CreateOneFakeFloor(sand, (20, 0)));
        Assert.True(decorations.CreateOneFakeFloor(bricks, (21, 0)));
    }

    /// <summary>
    /// Each template is turned from front to left at the origin. The footprint must come out as 2
    /// by 3 for all of them, and the corner on a whole cell, which for the river is (6, -1).
    /// </summary>
    [Theory]
    [InlineData("DecoConstruction", 0, 0)]
    [InlineData("DecoCeilLamp", 0, 0)]
    [InlineData("DecoRiver", 6, -1)]
    public void ATurnKeepsAViewOnWholeCells(string template, int x, int y)
    {
        var editor = Open();
        var view = SceneObject.Instantiate(StaticDataGetter.LoadBattleDecoPrefab(template), editor.transCustomDeco.fakeDecoParent)
            .GetComponent<BattleDecoration_Base>()!;
        view.Init(HomeLandFacilityExcelManager.Instance.GetDataByID("Cottage")!, default, EDecoFaceDir.FaceFront);
        view.SetFakeLayer(0);
        view.SetOneHomeDecoPos(default);
        view.Rotate(EDecoFaceDir.FaceLeft);

        Assert.Equal((new Vector2(x, y), new Vector2(2, 3)), (view.cornorPos, view.GetBuildingScale()));
    }

    [Fact]
    public void ADelayedMarkRunsAFrameStepOnlyUntilItIsColoured()
    {
        var ann = game.LogIn();
        var mark = Open(ann).homelandController.SetOneSlot(20, 0, EQuibSlotColor.Black, isShowSelectMark: false, delaySeq: 2);
        ann.Host.Wait(0.1);
        // With a delay of 2 the mark is still white after 0.1 seconds. By 0.3 it must be black and
        // disabled, so that it no longer takes part in the frame steps.
        Assert.Equal(SKColors.White, mark.backMesh.Color);

        ann.Host.Wait(0.2);
        Assert.Equal((mark.matBlack, false), (mark.backMesh.Color, mark.Enabled));
    }

    [Fact]
    public void TheBattleBehindTheEditorOutlivesTheLastRound()
    {
        var ann = game.LogIn();
        var battle = Open(ann).dataModel;
        var last = GameDefinitions.Instance.GAME_MAX_ROUND;
        // The counter is put on the last round, and the wait succeeds only if the battle goes on
        // to a higher one instead of ending.
        ann.Do(() => battle.turnCount = last);
        ann.Host.WaitUntil(() => battle.turnCount > last, "another round begins", 60);
    }

    private static PlayerUsingDecoDBEntity Deco(string id, int x, int y, EDecoFaceDir facing = default) =>
        new() { decoID = id, cornerPointZarnCordX = x, cornerPointZarnCordY = y, faceDir = facing };

    private EditHomelandBattleController Open(params PlayerUsingDecoDBEntity[] decos) => Open(game.LogIn(), decos);

    /// <summary>
    /// Opens the editor on a layout that holds just the given decorations. The wait lets the scene
    /// finish building before a test examines it.
    /// </summary>
    private static EditHomelandBattleController Open(TestPlayer player, params PlayerUsingDecoDBEntity[] decos)
    {
        var editor = player.Read(() => BuildHomeLandFacilityPanel.Open(new() { DecosInDeck = [.. decos] })).controller!;
        player.Host.Wait(0.8);
        return editor;
    }
}
