/*
 * Plays cards and the skill with the mouse in a full battle and follows the panel through its
 * states. A click on a card leads to CardDistance or another aiming state, a click on a target to
 * CardArea, and only a confirmation plays the card; going back returns to PlayerIdle. Many tests
 * first arrange the board by hand. They change both dataModel and runtimeModel, since the
 * interface and the running battle each have their own, and then refresh the hand through
 * ChooseCard. Positions of figures, slots and names are turned into screen points for the clicks.
 */
using System.Numerics;
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>A card or the skill is chosen, aimed with the mouse, and played or taken back.</summary>
public class AimingTests
{
    private const int MasterBuilder = 83;
    private const int WreckingBall = 38;
    private const int ChangeOfPlans = 84;
    private const int CampFarAway = 94;
    private const int FrontDoorKey = 92;

    [Fact]
    public void ACardIsChosenAimedAndPlayed()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = panel.handPanelV3.currentHandCards.Values[0];
        // Worked out before the click, while the card is still in the hand to be asked for its
        // cost.
        var manaLeft = panel.inputExecutor!.ownPlayer.currentMana - card.card!.GetCost();

        host.Click(card.Object);
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        var target = battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot => CanAimAt(panel, slot));
        host.Click(PointOf(target));
        // Choosing a target only opens the preview; the card isn't played before Confirm.
        Assert.Equal(EBattleBState.CardArea, panel.bottomArea.currentState);
        Confirm(host);

        host.WaitUntil(() => battle.runtimeModel.mapData.getSlot(target.x, target.y)!.slotNPC is BananaNPC, "the banana");
        Assert.Equal(manaLeft, panel.inputExecutor.ownPlayer.currentMana);
        // The panel is idle again only once the battle asks its next question, so the state is
        // checked after that.
        host.WaitUntil(IsAsked, "the next question", MostFrames);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    /// <summary>The own figure stands in front of the rival, but the card can't be aimed at it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARivalIsHitByTheirNameAndBehindTheOwnFigure(bool isOnName)
    {
        const int FreezeRay = 19;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, FreezeRay);
        MakeRich(battle);
        var slots = battle.dataModel.mapData.GetAllSlots();
        var behind = slots.Find(slot => slot.GetCoordinate() == battle.runtimeModel.players[0].Place)!;
        // The rival takes the own player's starting slot, and the own figure then looks for a slot
        // in front of it.
        Put(battle, 1, behind);
        // The search has a side effect: each try moves the own figure. Assert.Contains stops at
        // the first match, so the figure stays where it covers the rival.
        Assert.Contains(slots, slot =>
        {
            Put(battle, 0, slot);
            return slot != behind && BoardPointer.FrontPlayerAt(BetweenThem()) == battle.runtimeModel.players[0];
        });
        var panel = host.Find<BattleInputPanel1>();
        ChooseCard(host, panel);
        host.Wait(0.5);

        // Both clicks must reach player 1: one on the name in the life bar, the other on a point
        // where the own figure is found first.
        host.Click(isOnName ? HeadlessHost.MiddleOf(DisplayerHandler.Instance.LifeBarOf(1)!.nameText.Object) : BetweenThem());
        host.Wait(0.5);
        Assert.Equal(1, panel.bottomArea.usingCardInput!.targetPlayerIndex);

        // Calculated anew at each call, because the figures move during the search.
        Vector2 BetweenThem() => (MiddleOf(0) + MiddleOf(1)) / 2;

        Vector2 MiddleOf(int player)
        {
            var token = battle.GetCharacter(player)!;
            // Halfway from the figure's base to its head, so the click lands on the body.
            return ScreenPoints.FromWorld(Vector3.Lerp(token.Transform.Position, token.headPos.Position, 0.5f), Camera.Main);
        }
    }

    /// <summary>Both cards can be aimed at any slot, but only the fire does harm.</summary>
    [Theory]
    [InlineData(CampFarAway, 0, true)]
    [InlineData(CampFarAway, 1, false)]
    [InlineData(FrontDoorKey, 1, true)]
    public void ASlotIsHitBehindANameUnlessHarmIsMeantForARival(int card, int named, bool hitsSlot)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, card);
        MakeRich(battle);
        var bar = DisplayerHandler.Instance.LifeBarOf(named)!.lifeText.Object;
        // Moves the named player from slot to slot until some slot's middle lies less than 20
        // pixels from the life text. The sequence is lazy and First ends it, so the player stays
        // on the slot that fits.
        var covered = battle.dataModel.mapData.GetAllSlots().Select(slot =>
        {
            Put(battle, named, slot);
            // The life bar needs a moment to follow the figure before its position can be
            // measured.
            host.Wait(0.1);
            return battle.slotBehaTable.Values.SelectMany(static row => row.Values)
                .FirstOrDefault(behind => Vector2.Distance(HeadlessHost.MiddleOf(bar), PointOf(behind)) < 20);
        }).First(static behind => behind != null)!;
        var panel = host.Find<BattleInputPanel1>();
        ChooseCard(host, panel);
        host.Wait(0.5);

        host.Click(HeadlessHost.MiddleOf(bar));
        // Either the slot behind the name is the target or the place of the player whose name it
        // is.
        Assert.Equal(hitsSlot ? new(covered.x, covered.y) : battle.dataModel.players[named].Place, panel.bottomArea.usingCardInput!.targetSlot);
    }

    [Fact]
    public void ACardForAnyPlayerHitsTheOneWhoseNameIsClickedAlsoOverTheRivalsFigure()
    {
        const int RabbitSlippers = 91;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, RabbitSlippers);
        MakeRich(battle);
        var bar = DisplayerHandler.Instance.LifeBarOf(0)!.lifeText.Object;
        var slots = battle.dataModel.mapData.GetAllSlots();
        // Looks for two places where the own name lies over the rival's slot. Both searches stop
        // at the first match and leave the figures standing there.
        Assert.Contains(slots, own =>
        {
            Put(battle, 0, own);
            host.Wait(0.1);
            return slots.Exists(slot =>
            {
                if (slot == own) return false;
                Put(battle, 1, slot);
                // A quick check before the longer wait: most pairs of slots would otherwise cost
                // half a second each.
                if (!IsBehindTheName(slot)) return false;
                // The life bars make room for each other.
                host.Wait(0.5);
                // Checked again, as the name may have moved off the slot in the meantime.
                return IsBehindTheName(slot);
            });
        });
        var panel = host.Find<BattleInputPanel1>();
        ChooseCard(host, panel);
        host.Wait(0.5);

        host.Click(HeadlessHost.MiddleOf(bar));
        host.Wait(0.5);
        // The name wins over the slot beneath it, although the rival stands there.
        Assert.Equal(0, panel.bottomArea.usingCardInput!.targetPlayerIndex);

        bool IsBehindTheName(MapGridSlot slot) => BoardPointer.At(HeadlessHost.MiddleOf(bar)).Slot == battle.GetDisplaySlot(slot.x, slot.y);
    }

    [Fact]
    public void AClickOnWhatStandsOutOfTheBarLeavesTheCardOpen()
    {
        const int BoxingBell = 201;
        using var host = new HeadlessHost();
        // In this mode a single click on the card is enough to bring up the preview, with no
        // target chosen by the test.
        StartBattle(host, BoxingBell).SetSimplifiedMode(EBattelControlSimplifiedMode.TotalSimplified);
        var panel = host.Find<BattleInputPanel1>();
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.WaitUntil(() => host.IsShown("_previewTag"), "the preview");
        var viewer = host.Find<UICardUseCommandViewer>();
        // Both parts belong to the preview but stick out of its bar. A click on either must not
        // count as one beside it, which would close the card.
        foreach (var part in (SceneObject[])[viewer._previewTag, viewer._confirmCardInfo._manaText!.Object])
        {
            host.Wait(0.5);
            host.Click(part);
            host.Wait(0.5);
            Assert.Equal(EBattleBState.CardArea, panel.bottomArea.currentState);
        }
    }

    [Theory]
    [InlineData(Banana)]
    [InlineData(RemoteDice)]
    public void OnlyASecondClickBesideTheTargetsGivesTheCardUp(int card)
    {
        using var host = new HeadlessHost();
        StartBattle(host, card);
        var panel = host.Find<BattleInputPanel1>();
        // A point on the screen where neither card has a target.
        var sky = host.At(1650, 500);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        host.Wait(1);
        // The state differs from card to card, so it is remembered instead of being named.
        var aiming = panel.bottomArea.currentState;
        Assert.NotEqual(EBattleBState.PlayerIdle, aiming);

        host.Click(sky);
        host.Wait(1);
        // The first miss is forgiven and leaves the aiming as it was.
        Assert.Equal(aiming, panel.bottomArea.currentState);

        host.Click(sky);
        host.Wait(1);
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }

    [Fact]
    public void GoingBackBringsTheHandAgain()
    {
        using var host = new HeadlessHost();
        StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var card = panel.handPanelV3.currentHandCards.Values[0];
        host.Click(card.Object);
        Assert.False(card.Object.ActiveInHierarchy);
        // The cancel button is clicked only after the interface's reaction time has passed.
        host.Wait(UIBase.TimeToReact);
        host.Click("btnCancel");
        host.WaitUntil(() => panel.bottomArea.currentState == EBattleBState.PlayerIdle, "the way back");
        Assert.True(card.Object.ActiveInHierarchy);
        // Besides being visible again, the card must have lost its selection, or the hand would
        // return with it still marked.
        Assert.False(card.isKestrandeSelect);
    }

    [Fact]
    public void ARivalJustOutOfReachIsRefusedWithTheWayToHitThem()
    {
        const int MissileReach = 7;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        var own = panel.inputExecutor!.ownPlayer.Place;
        // The rival must stand 8 steps away with a neighbouring slot at 7. The missile can then be
        // aimed beside the rival, though not at them.
        var place = battle.dataModel.mapData.GetAllSlots().First(slot =>
            StepsTo(slot) == MissileReach + 1 && slot.neighborSlot.Values.Any(neighbor => StepsTo(neighbor) == MissileReach));
        // Each model has its own slot objects, so the slot is looked up by its coordinates in
        // both.
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[1].currentSlot = model.mapData.getSlot(place.x, place.y);
        ChooseCard(host, panel);
        host.Click(PointOf(battle.GetDisplaySlot(place.x, place.y)!));
        host.Wait(5);
        // The refusal keeps the card in aiming, and the hint must still be readable after five
        // seconds.
        Assert.Equal(
            (EBattleBState.CardDistance, Localizer.GetLocalization("BattleScreen", "HitFromBeside")),
            (panel.bottomArea.currentState, host.Find<BattleCardControlArea>().cardView.promptText.Content));

        // Steps along the grid, not in a straight line: 5 across and 3 down make 8.
        int StepsTo(MapGridSlot slot) => Math.Abs(slot.x - own.x) + Math.Abs(slot.y - own.y);
    }

    [Fact]
    public void AnEmptySlotOutOfReachIsJustTooFar()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Missile);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        var (map, own) = (battle.dataModel.mapData, panel.inputExecutor!.ownPlayer.Place);
        // Reach is taken from the card itself, so the arrangement below follows if its range
        // changes.
        var reach = panel.handPanelV3.currentHandCards.Values[0].card!.GetDistance().range;
        // The rival stands in reach, so there are lit slots, and the missile's blast reaches beyond them.
        var rival = map.GetAllSlots().First(slot => own.DistanceTo(slot.GetCoordinate()) == reach);
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[1].currentSlot = model.mapData.getSlot(rival.x, rival.y);
        // A neighbour of the rival that lies farther away than the reach: with a reach of 7 it
        // could be at 8.
        var empty = rival.neighborSlot.Values.First(slot => own.DistanceTo(slot.GetCoordinate()) > reach);
        ChooseCard(host, panel);
        host.Click(PointOf(battle.GetDisplaySlot(empty.x, empty.y)!));
        host.Wait(0.5);
        // With nobody on the slot there is nothing to hit from beside, so the plain message about
        // the distance appears.
        Assert.Equal(
            GameOPResultCode.BattleCard_DistanceNotViable.getDisplayString(), host.Find<LifeTimeMessageWithPositionPanel>().messageText.Content);
    }

    [Fact]
    public void ABonfireLightsOnlyTheSlotsThatItWillBurn()
    {
        const int Bonfire = 10;
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Bonfire);
        MakeRich(battle);
        var panel = host.Find<BattleInputPanel1>();
        ChooseCard(host, panel);
        host.Wait(0.5);
        // The slot must be free of players as well as within the card's aim.
        var target = battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot =>
            CanAimAt(panel, slot) && battle.dataModel.mapData.getSlot(slot.x, slot.y)!.GetPlayerOnSlot(battle.dataModel) is null);
        // One neighbour is already occupied by a banana. That tests whether the preview and the
        // fire treat such a slot alike.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            model.mapData.getSlot(target.x, target.y)!.neighborSlot.Values.First().slotNPC = new BananaNPC(new DamageData());
        host.Click(PointOf(target));
        host.Wait(0.5);
        var marks = QuibSlotController.instance!;
        // Red slots are noted before the confirmation, because they are the promise that the fire
        // is measured against.
        var lit = battle.dataModel.mapData.GetAllSlots().FindAll(slot => marks.GetOneSlot(slot.x, slot.y, isNew: true)!.backMesh.Color == marks.colorRed);

        Confirm(host);
        host.WaitUntil(() => battle.runtimeModel.mapData.getSlot(target.x, target.y)!.slotNPC is TrapFireNPC, "the fire", MostFrames);
        // Both lists come from the same slots in the same order, so one slot too many or too few
        // fails the comparison.
        Assert.Equal(lit, battle.dataModel.mapData.GetAllSlots().FindAll(static slot => slot.slotNPC is TrapFireNPC));
    }

    [Fact]
    public void TheSkillIsUsedOnceAndTheBoardTakesClicksAfterIt()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var player = panel.inputExecutor!.ownPlayer;
        // The skill is made ready in both models, with no turns left to wait.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            var skill = model.getPlayer(player.playerIndex)!.activeSkillCard!;
            skill.IsSkillUsable = true;
            skill.turnLeft = 0;
        }
        // The panel doesn't notice changes made directly to the models, so it is told to draw the
        // skill and the hand again.
        panel.RefreshUI(EUIType.Skill | EUIType.Hand | EUIType.FitHand);
        host.Wait(2.5);
        host.Click(panel.handPanelV3.activeSkillCard.Object);
        ChooseSomebody(host);
        host.WaitUntil(() => player.activeSkillCard is { IsSkillUsable: false }, "the skill");
        host.WaitUntil(IsAsked, "the next question", MostFrames);

        // The skill's cut-in must not keep the board from taking clicks.
        host.Wait(2);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
        // Reaching CardArea takes a working click on the board, which is the real proof here.
        host.Click(PointOf(battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot => CanAimAt(panel, slot))));
        Assert.Equal(EBattleBState.CardArea, panel.bottomArea.currentState);
    }

    [Theory]
    [InlineData(WreckingBall, "NoWonder")]
    [InlineData(ChangeOfPlans, "NoOtherWonder")]
    public void ACardThatFindsNoTargetSaysWhy(int card, string reason)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, card);
        // With a single type allowed there is no other that a wonder could be changed into.
        battle.dataModel.arenaData = new() { allowWonderType = [(int)EWonderType.MissileBase] };
        var panel = host.Find<BattleInputPanel1>();
        var own = panel.inputExecutor!.ownPlayer.playerIndex;
        // Plenty of mana in both models rules out the cost as the reason for the refusal.
        battle.dataModel.players[own].currentMana = battle.runtimeModel.players[own].currentMana = 500;
        ChooseCard(host, panel);
        Assert.Equal(Localizer.GetLocalization("BattleScreen", reason), host.Find<BattleCardControlArea>().cardView.promptText.Content);
    }

    [Fact]
    public void OnlyWondersThatTheCardFitsLightUpAndCanBeChosen()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, WreckingBall);
        var panel = host.Find<BattleInputPanel1>();
        var (own, team) = (panel.inputExecutor!.ownPlayer.playerIndex, panel.inputExecutor.ownPlayer.info.belongRace);
        var views = battle.wonderBehaTable.Values.Take(3).ToList();
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            model.players[own].currentMana = 500;
            // The three wonders get an owner and a level in turn: own at level 2, another team's
            // at level 1, another team's at level 2. Only the last one fits the card.
            foreach (var (view, (owner, level)) in views.Zip([(team, 2), (team + 1, 1), (team + 1, 2)]))
            {
                var wonder = model.mapData.GetWonderObject(view.wonder!.index)!;
                wonder.SetWonder(EWonderType.MissileBase, skinId: null);
                wonder.ownRace = owner;
                wonder.level = level;
                // Runs once for each model, so the view ends up holding the wonder of
                // runtimeModel, the second in the list.
                view.SetData(wonder);
            }
        }
        ChooseCard(host, panel);
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        // A wonder is lit when its material blinks with a strength above zero.
        Assert.Equal([false, false, true], views.Select(static view => view.baseRenderer!.OwnMaterial.GetFloat("_BlinkStrength") > 0));

        // The unlit wonder must ignore the click and leave the card aiming, so that the next click
        // can still choose the lit one.
        host.Click(PointOf(views[1]));
        Assert.Equal(EBattleBState.CardDistance, panel.bottomArea.currentState);
        host.Click(PointOf(views[2]));
        Assert.Equal(EBattleBState.CardArea, panel.bottomArea.currentState);
    }

    [Fact]
    public void ABoldWordOfAnAimedCardIsExplainedToAPointerThatRestsOnIt()
    {
        using var host = new HeadlessHost();
        MakeRich(StartBattle(host, MasterBuilder));
        var panel = host.Find<BattleInputPanel1>();
        ChooseCard(host, panel);
        host.Wait(1);
        var text = host.Find<UICardInfoClickableText>().Text!;
        // A grid of points 10 pixels apart over 1920 by 1080, searched row by row. It is lazy, so
        // the search ends at the first point that lies on an explained word.
        var places = from y in Enumerable.Range(0, 108) from x in Enumerable.Range(0, 192) select new Vector2(x, y) * 10;
        host.MoveTo(places.First(place => text.LinkAt(place) is not null));
        host.WaitUntil(IsExplained, "the explanation");
        // Moving to the corner at (0, 0) takes the pointer off the word, which must end the
        // explanation.
        host.MoveTo(default);
        host.WaitUntil(() => !IsExplained(), "its end");

        bool IsExplained() => host.World.AllObjects().Any(static thing => thing.ActiveInHierarchy && thing.GetComponent<UITapTextDetail>() is not null);
    }

    /// <summary>The hand is drawn anew, because the test has changed what can be paid for or reached.</summary>
    private static void ChooseCard(HeadlessHost host, BattleInputPanel1 panel)
    {
        panel.RefreshUI(EUIType.Hand);
        host.Wait(1);
        host.Click(panel.handPanelV3.currentHandCards.Values[0].Object);
    }

    /// <summary>
    /// Moves a player in both models and then the figure itself, which doesn't follow the models by
    /// itself here. The slot may come from either model, as only its coordinates are used.
    /// </summary>
    private static void Put(ClientBattleControllerBase battle, int player, MapGridSlot slot)
    {
        foreach (var model in new[] { battle.dataModel, battle.runtimeModel }) model.players[player].currentSlot = model.mapData.getSlot(slot.x, slot.y);
        battle.GetCharacter(player)!.SetToZarnGamePosition(slot.x, slot.y);
    }
}
