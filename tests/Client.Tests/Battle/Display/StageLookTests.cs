/*
 * Plays display actions and effects on a headless board and checks what can then be seen: places,
 * sorting, materials, sprites and scales. Tests mostly take the inherited Board, hand an action to
 * Show, and read the token, bar or effect it left behind; those about mirrored boards open their
 * own through ShownBoard.Open. Moving a token doesn't rearrange feet and bars by itself, so tests
 * let the Host run before they measure. Where the moment matters, Board.Perform or
 * SimulateDisplayActions is used instead of Show, and the frames are stepped by hand.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>What a player must be able to see on the board.</summary>
public sealed class StageLookTests : ShownActions
{
    private const int HotCoals = 213;
    private const int HomingPigeon = 241;

    private BattleModel Model => Board.runtimeModel;

    /// <summary>
    /// Read from the singleton at each use, not kept in a field, so it follows the current instance
    /// when a test opens another board.
    /// </summary>
    private static DisplayerHandler Displays => DisplayerHandler.Instance;

    private RigBattleCharacter Token(int player) => (RigBattleCharacter)Board.GetCharacter(player)!;

    [Fact]
    public void FiguresAndLifeBarsOnOneSlotStandSideBySide()
    {
        var bars = ShowLifeBars();
        var slot = Model.players[0].currentSlot!;
        Token(1).SetToZarnGamePosition(slot.x, slot.y);
        Host.Wait(1);

        // Both tokens stand on one slot, so only their feet are moved apart. The bars must differ
        // by at least one bar width in X, with player 0's on the left, or they would overlap.
        Assert.True(Vector3.Distance(Token(0).footPos!.Position, Token(1).footPos!.Position) > 7);
        Assert.True(bars[1].Transform.LocalPosition.X - bars[0].Transform.LocalPosition.X >= bars[0].Width);

        // Four columns away the slot is no longer shared: the foot must return to the token's own
        // position and the bar's Aside to 0.
        Token(1).SetToZarnGamePosition(slot.x + 4, slot.y);
        Host.Wait(1);
        Assert.Equal(Token(0).Transform.Position, Token(0).footPos!.Position);
        Assert.Equal(0, bars[0].Aside, 0.01f);
    }

    [Fact]
    public void TheVeilOfASkillLiesBehindWhatTheSkillShows()
    {
        var slot = Model.players[0].currentSlot!;
        Show(new PutEffectOnSlotDA(slot.x, slot.y, GameDefinitions.Instance.UltBlack, null, 0));
        var veil = Displays.displayerParent.Object.GetComponentInChildren<BlackBackItemController>()!.Object.GetComponentInChildren<SpriteRenderer>()!;
        Assert.Equal($"{SortingLayerNames.BackBlackMask}", veil.SortingLayer);
    }

    [Fact]
    public void WhatASlotHasShownGoesAlsoIfSlotEffectsAreSwitchedOffMeanwhile()
    {
        var settings = ClientDataController.Instance.clientLocalData;
        // Taken before anything is shown, as the value that hiding must bring back.
        var usual = Token(1).sortingOrder;
        Set(isShown: true);
        var veil = Displays.displayerParent.Object.GetComponentInChildren<BlackBackItemController>()!;
        Assert.True(Manager.currentPopup is MapSlotTipPopup);
        Assert.NotEqual(usual, Token(1).sortingOrder);

        // The setting changes between showing and hiding. Hiding must therefore not depend on it,
        // or veil, tip and raised sorting order would stay for the rest of the battle.
        settings.showGridEffectAnim = false;
        Set(isShown: false);
        Host.Wait(1);
        // The variable still holds its reference, so this can only be true through the engine's
        // own comparison, which treats a destroyed object as null. Assert.Null would look at the
        // bare reference and fail.
        Assert.True(veil == null);
        Assert.Null(Manager.currentPopup);
        Assert.Equal(usual, Token(1).sortingOrder);

        void Set(bool isShown)
        {
            Show(new GloveSlot_HittedPlayerLayerChangeDA(1, isShown, notCurrentPlayerButNeedToChangeMaterial: true, additionalSortingOrder: 0));
            Show(new ShowOrHideBlackBackDA(isShown));
            Show(new ShowOrHideMapSlotTipDA(nameof(MapSlotEffect_Add30Mana), isShown));
        }
    }

    [Fact]
    public void ALifeBarGivesWayToTheFaceOfTheFigureBehind()
    {
        var bars = ShowLifeBars();
        Token(0).SetToZarnGamePosition(3, 3);
        Token(1).SetToZarnGamePosition(4, 2);
        Host.Wait(1);

        // Home is the place a bar has before it gives way. The lower Home.Y marks the nearer bar,
        // which has to yield, while the farther one keeps Aside at 0.
        var (near, far) = (bars.MinBy(static bar => bar.Home!.Value.Y)!, bars.MaxBy(static bar => bar.Home!.Value.Y)!);
        Assert.Equal(0, far.Aside, 0.01f);
        // Half the width plus 30 keeps the near bar clear of the face at the far bar's home. For a
        // width of 100 the two X values must differ by more than 80.
        Assert.True(Math.Abs(near.Transform.LocalPosition.X - far.Home!.Value.X) > (near.Width / 2) + 30);
    }

    [Fact]
    public void AFrozenPlayerStaysInIceUntilTheBuffGoes()
    {
        var figure = Token(1).rigMeshRenderer!;
        var usual = figure.Material;
        // Adding the buff to the model yields the display actions that make it visible, so each is
        // shown in turn.
        foreach (var action in Model.players[1].buffCarrier.AddBuff(new FreezeBuff(1), Model)) Show(action);
        // A blow has its own display on the figure; after two seconds it is over and must have
        // removed neither the attachment nor the ice material.
        Show(new ReceiveDamageDA(1, new DamageData { originValue = 10 }));
        Host.Wait(2);

        Assert.Single(Token(1).list_attachEffect);
        Assert.NotSame(usual, figure.Material);

        // The action needs the key under which the carrier stores the buff. Single throws unless
        // there is exactly one freeze buff.
        Show(new RemoveBuffDA(1, Model.players[1].buffCarrier.buffDictionary.Single(static buff => buff.Value is FreezeBuff).Key));
        Assert.Empty(Token(1).list_attachEffect);
        Assert.Same(usual, figure.Material);
    }

    [Fact]
    public void APlayedCardHasItsOwnLookAndItsTrapShowsTheOwner()
    {
        // The same effect name gives another look while a played card is set: the bird is found
        // now and must be missing after the turn's end below.
        Displays.PlayedCardId = HomingPigeon;
        Assert.NotNull(Displays.SetEffect("SuperMissile", Vector2.One)!.Find("Body/Bird"));

        // The slot needs to be empty and no portal, so that the new trap is the NPC found on it
        // afterwards.
        var free = Model.mapData.First(static slot => slot is { slotNPC: null, SlotEffect: not MapSlotEffect_Portal });
        Show(new CreateNPCAtPosDA(free.GetCoordinate(), new TrapFireNPC(new DamageData(), default, 3) { cardId = HotCoals }, ownerIndex: 1, level: 1));
        // The id is read from the slot only after Show, because the action itself puts the NPC
        // into the model.
        var trap = Board.npcBehaTable[free.slotNPC!.npcID];
        Assert.Same(GameSprites.Get("Sprite/Stage/HotCoals"), ((SpriteRenderer)trap.meshRenderer!).Sprite);
        Assert.Equal(BattleDisplayUtilities.BATTLE_INFO_RIVAL_COLOR, trap.GetComponentInChildren<OwnerMark>()!.GetComponent<SpriteRenderer>()!.Color);

        // The end of the turn must forget the played card, or later effects would still borrow its
        // look.
        Show(new SomeoneTurnEndDA(0));
        Assert.Null(Displays.SetEffect("SuperMissile", Vector2.One)!.Find("Body/Bird"));
    }

    /// <summary>The content check finds only names that stand whole in the code.</summary>
    [Fact]
    public void EffectsWithComposedNamesExist()
    {
        // Finds each concrete AttackRearCard type by reflection, so a new card is checked without
        // being listed here. It needs a constructor without parameters, or CreateInstance throws.
        var strikes = typeof(AttackRearCard).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsAssignableTo(typeof(AttackRearCard)))
            .Select(static type => (AttackRearCard)Activator.CreateInstance(type)!).ToList();
        string?[] names =
        [
            .. strikes.SelectMany(static card => new[] { $"{card.PrefabName}_L", $"{card.PrefabName}_R", AudioResource.GetEffectName(card.AttackHits) }),
            .. strikes.OfType<AttackCardsWithTwoEffect>().SelectMany(static card => new[] { card.EffectBeforeName, card.EffectBeforeSimulationName }),
            .. Enumerable.Range(1, 6).SelectMany(static face => new[] { $"DiceControlSelf_{face}", $"DiceControlEnemy_{face}" }),
        ];
        // The name is also passed as the message, so a failure tells which template is missing.
        Assert.All(names, static name => Assert.True(StaticDataGetter.Templates.Has(name ?? ""), name));
    }

    [Fact]
    public void ANewWonderCanBeSeenBeforeTheBattleGoesOn()
    {
        var site = Board.wonderBehaTable.Values.First();
        var seenFor = 0.0;
        var isReported = false;
        var build = new BuildWonderDA(0, site.wonder!.index, EWonderType.MissileBase, 2, false, false, "MissileBase_CarrotBase", false);
        // Performed directly with a callback, so that the loop below can look at the wonder in
        // every frame until the action is reported.
        Board.Perform(build, _ => isReported = true);
        Host.Step(2);
        while (!isReported)
        {
            Host.Step();
            // Adds up only frames in which the body is active; time spent on effects before it
            // appears doesn't count. The sum must lie between 0.7 and 2 seconds, bounds included.
            if (site.wonderImg!.wonderBody!.Active) seenFor += HeadlessHost.FrameTime;
        }

        Assert.InRange(seenFor, 0.7, 2);
    }

    [Fact]
    public void AtTheEndTheWinnerFacesThePlayerAndTheLoserFalls()
    {
        // Turned away first, so that the winner has to be turned by the end of the game.
        Token(1).SetRotation(EDirection.Up);
        Show(new GameOverDA(winnerRace: 1, isTimeUp: false, isSurrender: false, isForceByServer: false));

        var winner = (SkeletonRenderer)Token(1).meshRenderer!;
        Assert.Equal("", winner.Skin);
        Assert.True(winner.Overrides!.TryGetFloat("_GrayScale", out var light) && light == 1);
        Assert.True(Token(0).animator!.IsInState("Fall"));
    }

    [Fact]
    public void APreviewNeverHidesTheRealTokenAndEndsInTheMiddleOfAFlight()
    {
        var slot = Model.players[0].currentSlot!;
        using CancellationTokenSource end = new();
        // A preview of player 0 vanishing and of an effect in flight. It runs on the real board,
        // so after four frames the real token must still be active.
        Board.SimulateDisplayActions(end.Token,
            [new DisapearDA(0, slot.x, slot.y, 0, 0, EDirection.Up, isSkill: false, shouldShowDest: false, ""), new AbsorbEffectSimulationDA([1], 0, 0)]);
        Host.Step(4);
        Assert.True(Token(0).Object.Active);
        var ball = Displays.GetWalkingAnimationByNameAndIndex(GameDefinitions.Instance.VampBall, 0);

        // Cancelled while the ball is under way. Within three frames it must be destroyed, which
        // the comparison with null reports although the variable keeps its reference.
        end.Cancel();
        Host.Step(3);
        Assert.True(ball == null);
    }

    [Fact]
    public void ATurnBeginsForAPlayerWithoutAFigure()
    {
        // The turn of the missing figure must pass without an exception, and the next turn must
        // still raise the other token to the active sorting order.
        Board.playerBehaList[0] = null;
        Show(new SomeoneTurnStartDA(0, 30));
        Show(new SomeoneTurnStartDA(1, 30));
        Assert.Equal(SortingLayerExtension.SORTINGORDER_PLAYER_ACTIVE + 1, Token(1).sortingOrder);
    }

    [Theory]
    [InlineData(0, -1)]
    [InlineData(1, 1)]
    public void BlowsComeFromTheCastersSideOfTheScreenAlsoOnAMirroredBoard(int seat, float scale)
    {
        var caster = ShownBoard.Open(3, seat).runtimeModel.players[0].currentSlot!;
        // The blow lands two columns to the caster's right. Seat 0 expects an X scale of -1 and
        // seat 1, which sees the board mirrored, 1; castingPos stays in board coordinates for
        // both.
        var blow = Displays.SetEffect("AttackHits", new Vector2(caster.x + 2, caster.y))!;

        Assert.Equal(scale, blow.Transform.LocalScale.X);
        Assert.Equal(new Vector2(caster.x, caster.y), blow.GetComponent<ItemControllerBase>()!.castingPos);
        Assert.Equal(Vector3.Zero, Displays.SetEffectWithFixPos("BoomBig")!.Transform.Position);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AnEffectOnAWonderIsSeenThereAlsoOnAMirroredBoard(int seat)
    {
        var board = ShownBoard.Open(2, seat);
        Assert.All(board.wonderBehaTable.Values, view =>
        {
            // The place is read straight after Perform, without a frame in between, from the first
            // child of the displayer parent. It must equal the view's position, whichever way the
            // board is turned.
            board.Perform(new PerformanceDA("HouseBreak", view.wonder!.x, view.wonder.y, view.wonder.z), static _ => { });
            Assert.Equal(view.Transform.Position, Displays.displayerParent.Children[0].Position);
        });
    }

    /// <summary>
    /// Makes a bar for each token in the order of playerBehaList. Callers rely on that order when
    /// they take bars[0] for player 0.
    /// </summary>
    private List<UI_HPBar> ShowLifeBars()
    {
        foreach (var token in Board.playerBehaList) Displays.InitPlayerHPBar(token!, Model.players.Count);
        return Displays.UI_Parent!.Object.GetComponentsInChildren<UI_HPBar>();
    }
}
