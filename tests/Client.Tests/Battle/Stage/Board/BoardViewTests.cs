/*
 * Checks what a board displays: slot textures, step numbers, the views of NPCs and wonders, the
 * camera and the mirrored seat. Tests about another board, seat or screen size assign a new
 * ShownBoard to Board on the same host, and Token and the local functions then read from that one.
 * Results are read back from the scene, after Host.Step or Host.Wait where the view needs time to
 * follow. NPCs made here get id 900, under which the board files their views.
 */
using System.Numerics;
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

public sealed class BoardViewTests : BoardTest
{
    [Fact]
    public void SlotsTellWhoseWonderTheyBelongTo()
    {
        MapSlotEffect_Wonder duel = new();
        MapSlotEffect_WonderMulti party = new();
        WonderSundry wonder = new() { wonderType = EWonderType.MissileBase };
        // Without a wonder, or with one whose ownRace hasn't been set, the slot is a plain road.
        // Race 0 then gives the player's texture and race 3 a rival's.
        Assert.Equal("WonderRoad", SlotFaces.TextureOf(duel, null, false));
        Assert.Equal("WonderRoad", SlotFaces.TextureOf(duel, wonder, false));
        wonder.ownRace = 0;
        Assert.Equal("WonderPlayer", SlotFaces.TextureOf(duel, wonder, false));
        wonder.ownRace = 3;
        // The same race 3 is a plain rival on the MapSlotEffect_Wonder slot, but a yellow one on
        // the WonderMulti slot.
        Assert.Equal(("WonderRival", "WonderRivalYellow"), (SlotFaces.TextureOf(duel, wonder, false), SlotFaces.TextureOf(party, wonder, false)));
        Assert.Equal("Empty", SlotFaces.TextureOf(new MapSlotEffect_PreEffect(), null, true));
        Assert.Equal("Mana30", SlotFaces.TextureOf(new MapSlotEffect_Add30Mana(), null, false));
    }

    [Fact]
    public void TheWayAheadIsNumberedIfThePlayerWantsIt()
    {
        var settings = ClientDataController.Instance.clientLocalData;
        settings.showDestination = true;
        Board.CreateStepNumbers();
        Host.Step();
        Assert.Equal("123456", Numbers());
        const int ForkedOrchard = 201;
        Board = ShownBoard.Open(ForkedOrchard);
        Board.CreateStepNumbers();
        Host.Step();
        // A spring on the third slot throws everybody over the crossing.
        Assert.Equal("1233445566", Numbers());
        settings.showDestination = false;
        // The old numbers are deleted first, as they would still be counted otherwise. The call to
        // create them again must then add none, because the setting is off.
        Board.DeleteStepNumbers();
        Board.CreateStepNumbers();
        Host.Step();
        Assert.Equal("", Numbers());

        // Takes the last character of each step sprite's name and sorts them, so the order of the
        // objects doesn't matter and a step shown on two slots gives its digit twice.
        string Numbers() => string.Concat(Board.transMapSlots.Object.GetComponentsInChildren<SpriteRenderer>()
            .Where(static part => part.Name.StartsWith("Step_", StringComparison.Ordinal)).Select(static part => part.Name[^1]).Order());
    }

    [Fact]
    public void WhateverTheRulesPutOnABoardHasItsView()
    {
        // Reflection collects the concrete NPC types of the rules' assembly, so a new NPC class
        // fails here until a prefab with a behaviour can be loaded under its type name.
        // BuildingBase is excepted by hand.
        var npcs = typeof(NPCBase).Assembly.GetTypes().Where(static type =>
            type.IsSubclassOf(typeof(NPCBase)) && !type.IsAbstract && type != typeof(BuildingBase));
        Assert.All(npcs, static npc => Assert.NotNull(StaticDataGetter.LoadBattleNPC(npc.Name).GetComponent<NPCBehaviourBase>()));
        Assert.All(WonderSkinPrefabExcelManager.Instance.GetList(), static skin =>
            Assert.NotNull(StaticDataGetter.LoadBattleSundry(skin.prefabName).GetComponent<WonderSpriteBehavior>()));
        Assert.All(CharacterModelExcelManager.Instance.GetList(), static model =>
            Assert.NotNull(StaticDataGetter.LoadCharacterPrefab(model.charCardID, model.CharModelID)));
    }

    [Fact]
    public void NpcsAreKnownByTheirIds()
    {
        RoadBlockNPC block = new() { npcID = 900 };
        var view = Board.createNPC(2, 7, block)!;
        Assert.Equal((SortingLayerNames.BackObjectLayer, view), (view.layerName, Board.npcBehaTable[900]));
        // The slot is a different one, (3, 7), so it is the id alone that makes this creation
        // fail.
        Assert.Contains("NPC id already exist: 900", Assert.Throws<DAExecuteExcetion>(() => Board.createNPC(3, 7, block)).Message);
        Assert.Contains("NPC data null", Assert.Throws<DAExecuteExcetion>(() => Board.createNPC(3, 7, null)).Message);
        // The view was made for a RoadBlockNPC and refuses the data of another NPC type.
        Assert.Contains("npc is not type=RoadBlockNPC", Assert.Throws<DAExecuteExcetion>(() => view.SetData(new BananaNPC(new DamageData()))).Message);

        var called = 0;
        Board.RemoveNPC(new NPCRemoveDA(2, 7, 900, ENPCRemoveMethod.Clear), () => called++);
        Host.Step();
        // The variable still holds its reference, so this is true only through the engine's own
        // equality, which treats a destroyed object as null. Assert.Null would look at the bare
        // reference and fail.
        Assert.True(view == null);
        Assert.Contains("Remove NPC id not exist: 900",
            Assert.Throws<DAExecuteExcetion>(() => Board.RemoveNPC(new NPCRemoveDA(2, 7, 900, ENPCRemoveMethod.Clear), () => called++)).Message);
        // The callback has run for the failed removal as well as for the one that worked, so
        // whoever waits for it goes on even when the id is unknown.
        Assert.Equal(2, called);
    }

    [Fact]
    public void ABombShowsInHowManyTurnsItGoesOff()
    {
        BasicBombNPC bomb = new(new DamageData(), default, 3) { npcID = 900 };
        var view = (BasicBombNPC_Behav)Board.createNPC(2, 7, bomb)!;
        Assert.Equal(StaticDataGetter.LoadNumber_Blue(3), view.turnCount.Sprite);
        bomb.aliveTurns = 1;
        // The view takes the count from the bomb's aliveTurns: 3 when it was created, and 1 after
        // this notification.
        Board.NotifyNPC(new NPCNotifyDA(900, bomb, ENPCNotifyType.TurnStart, withTrigger: false), null);
        Assert.Equal(StaticDataGetter.LoadNumber_Blue(1), view.turnCount.Sprite);
    }

    [Theory]
    [InlineData(typeof(BombThrowerNPC))]
    [InlineData(typeof(SpringNPC))]
    [InlineData(typeof(AirdropNPC))]
    public void NpcsThatTheBattleWaitsForTellTheirEnd(Type kind)
    {
        Board.GiveTurn(0);
        // The view is found by its object's name, which begins with the type's name, and the data
        // by its exact type. The board must therefore hold an NPC of each kind listed above, or
        // First throws.
        var view = Board.npcBehaTable.Values.First(view => view.Name.StartsWith(kind.Name, StringComparison.Ordinal));
        var npc = Board.runtimeModel.mapData.Select(static slot => slot.slotNPC).First(npc => npc?.GetType() == kind)!;
        var called = 0;
        Board.NotifyNPC(new NPCNotifyDA(npc.npcID, npc, ENPCNotifyType.Special, withTrigger: true), () => called++);
        // The callback mustn't come at once, because the battle has to wait until the NPC has
        // finished. Two seconds later it must have come exactly once.
        Assert.Equal(0, called);
        Host.Wait(2);
        Assert.Equal(1, called);
    }

    [Fact]
    public void AWonderIsBuiltAnewOnlyWhenItHasChanged()
    {
        var view = Board.wonderBehaTable.Values.First(static view => view.wonder!.level == 1);
        var first = view.wonderImg!;
        view.SetData(view.wonder);
        // Setting the same wonder again with nothing changed must keep the very same image object;
        // a new level must replace it.
        Assert.Same(first, view.wonderImg);
        view.wonder!.level = 2;
        view.SetData(view.wonder);
        Assert.NotSame(first, view.wonderImg);
        var called = 0;
        Host.Wait(2);
        view.FireWonder(() => called++);
        Host.Wait(3);
        view.wonder.wonderType = EWonderType.Empty;
        view.SetData(view.wonder);
        // An Empty wonder has no image left to fire, yet its callback must still come, and at
        // once, since the host isn't stepped before the count is read.
        view.FireWonder(() => called++);
        Assert.Equal((null, 2), (view.wonderImg, called));
    }

    [Theory]
    [InlineData(4, 11, 5)]
    [InlineData(102, 10, 7)]
    [InlineData(301, 8, 8)]
    public void AnIslandIsSeenUnderTheMiddleOfItsBoard(int board, int width, int depth)
    {
        Board = ShownBoard.Open(board);
        // Slots count from 0, so the middle is (width - 1) / 2: slot 5 for a width of 11, and 3.5,
        // halfway between two slots, for a depth of 8.
        var middle = BattleDisplayUtilities.getPositionByGridSlot((width - 1) / 2f, (depth - 1) / 2f);
        // Both places are compared in screen pixels, so a distance along the camera's line of
        // sight doesn't count.
        var apart = Vector2.Distance(Seen(middle), Seen(Board.transBattlePlane.Transform.Position));
        Assert.True(apart < .1f, $"{apart} pixels apart");

        Vector2 Seen(Vector3 place) => ScreenPoints.FromWorld(place, Board.battleCamera);
    }

    [Fact]
    public void AMirroredBoardStaysOnItsIsland()
    {
        // Both local functions read Board when they are called, so the usual board's values have
        // to be taken before it is replaced.
        var (usual, toSlot) = (Middle(), ToSlot());
        Board = ShownBoard.Open(CakeIsland, seat: 1);
        Assert.True(Board.transBattlePlane.sprite.FlipX);
        Assert.Equal(usual, Middle());
        // Mirroring swaps X and Z and negates both: a way of (3, 0, 1) from the wonder to the slot
        // becomes (-1, 0, -3).
        Assert.True(Vector3.Distance(new(-toSlot.Z, 0, -toSlot.X), ToSlot()) < .001f);

        Vector3 ToSlot() => Board.GetDisplaySlot(6, 7)!.Transform.Position - Board.wonderBehaTable[0].Transform.Position;

        Vector3 Middle() => (Board.GetDisplaySlot(0, 0)!.Transform.Position + Board.GetDisplaySlot(7, 7)!.Transform.Position) / 2;
    }

    /// <summary>Mirroring swaps the ways down and right on the screen, and those up and left.</summary>
    [Theory]
    [InlineData(EDirection.Down)]
    [InlineData(EDirection.Right)]
    [InlineData(EDirection.Up)]
    [InlineData(EDirection.Left)]
    public void CarsAndRobotsLookWhereTheyGoOnAMirroredBoardToo(EDirection way)
    {
        // The usual board is asked about the mirrored way and the mirrored board about the way
        // itself. Down at seat 1 must thus flip car and robot as Right does at the usual seat. Id
        // 900 can be used twice because the second look happens on a new board.
        var usual = Look(way.GetHorizonMirrorDirection());
        Board = ShownBoard.Open(CakeIsland, seat: 1);
        Assert.Equal(usual, Look(way));

        (bool Car, bool Robot) Look(EDirection direction)
        {
            var car = SceneObject.Instantiate(StaticDataGetter.LoadPossessObj("PossessVehicleCar")!).GetComponent<PossessVehicleCar>()!;
            car.PlayMovingAnim(direction);
            var robot = (SecurityRobotNPC_Behav)Board.createNPC(2, 7, new SecurityRobotNPC(new DamageData(), 3, direction, default) { npcID = 900 })!;
            return (car.rigBillboard!.isFlip, robot.rigBillboard!.isFlip);
        }
    }

    [Fact]
    public void NarrowScreensSeeTheWholeBoard()
    {
        var usual = Board.battleCamera.OrthographicSize;
        Host.World.Screen.Set(800, 600);
        Board = ShownBoard.Open(CakeIsland);
        // The screen goes from 16:9 to 4:3. The orthographic size measures height, so keeping the
        // same width in view takes (16/9) / (4/3) = 4/3 of the usual size.
        Assert.Equal(usual * 4 / 3, Board.battleCamera.OrthographicSize, 2);
    }

    [Fact]
    public void ThereIsOneCameraForOutlines()
    {
        var outline = Board.battleCamera.GetComponent<OutlineDrawing>()!;
        outline.InitSecondCam();
        // The second call must find the camera that the first one made instead of adding another.
        outline.InitSecondCam();
        Host.Step();
        Assert.Single(Board.battleCamera.Object.GetComponentsInChildren<TestOutline>(includeInactive: true));
        Assert.False(outline.TempCam!.Enabled);
        outline.TempCam.Enabled = true;
        Host.Picture();
        // Even if the outline camera is enabled while a picture is drawn, it must not hold on to a
        // render target afterwards.
        Assert.Null(outline.TempCam.Target);
    }
}
