/*
 * Puts actions through their odd cases, such as unknown effect names, hidden players and removed
 * NPCs, and relies on Show to fail when a report is missing or doubled. Within a test the order
 * matters, since each action starts from the board that the last one left. Assertions in between
 * confirm that the model and the tokens really reached the state the next step needs. One test
 * counts the reports itself, because it has to interfere while the action is still running.
 */
namespace ZarnGame;

/// <summary>A battle waits for every action's report, so none may be missing, and none may come twice.</summary>
public sealed class ReportTests : ShownActions
{
    /// <summary>
    /// A name without an effect: the action must be reported even when there is nothing to play.
    /// </summary>
    private const string Unknown = "NoSuchEffect";

    private BattleModel Model => Board.runtimeModel;

    [Fact]
    public void PlayersWhoChangePlacesAreReported()
    {
        var (own, rival) = (Model.players[0].currentSlot!, Model.players[1].currentSlot!);
        // The slot three steps ahead gives the slide a real target, and the facing on arrival
        // serves the later actions.
        var ahead = Model.mapData.GetMoveNStepsSlot(3, Model.players[0].currentDirection, own, true, out var facing);
        Show(new SlideToPosDA(0, own.GetCoordinate(), ahead.GetCoordinate(), facing, Model.players[0].currentDirection));
        Assert.Equal(BattleDisplayUtilities.getPositionByGridSlot(ahead.x, ahead.y), Board.GetCharacter(0)!.Transform.Position);
        // Flies back to the first slot, from which the token then disappears.
        Show(new FlyToPosDA(0, ahead.GetCoordinate(), own.GetCoordinate(), facing, flySpeed: 300));
        Show(new DisapearDA(0, own.x, own.y, 0.4f, 0, facing, isSkill: false, shouldShowDest: true, Unknown));
        Assert.False(Board.GetCharacter(0)!.Object.Active);
        Show(new ShowToPosDA(0, own.x, own.y, facing, isSkill: false, shouldShowDest: true, Unknown));
        Assert.True(Board.GetCharacter(0)!.Object.Active);
        // Both players move in one action, each to the other's slot, and the group as a whole must
        // report once.
        Show(new ChangePositionGroupDA(
        [
            new TeleportToPosDA(0, rival.x, rival.y, facing, isSkill: false, shouldShowDest: false, "", showSecondEffect: true, changeCharSortingLayer: true),
            new TeleportToPosDA(1, own.x, own.y, facing, isSkill: false, shouldShowDest: false, "", showSecondEffect: true, changeCharSortingLayer: false),
        ]));
        Show(new TeleportToPosAndHideDA(1, TeleportToPosAndHideDA.Nowhere, TeleportToPosAndHideDA.Nowhere, facing));
        Assert.False(Board.GetCharacter(1)!.rigMeshRenderer!.Object.Active);
        // Seat 1 is now hidden and off the board, yet its damage must still be reported.
        Show(new ReceiveDamageDA(1, new DamageData { originValue = 10 }));
    }

    [Fact]
    public void EffectsAreReportedWhetherThereIsOneOrNot()
    {
        var slot = Model.players[0].currentSlot!;
        foreach (var name in new[] { Unknown, GameDefinitions.Instance.VampIdle })
        {
            // The effect is put down under index 0 and later on the player under index 1; each
            // removal names the same pair of name and index.
            Show(new PutEffectOnSlotDA(slot.x, slot.y, name, [new WaitSecDA(0.1f)], index: 0));
            Show(new RemoveEffectOnSlotDA(name, 0));
            Show(new PutEffectOnPlayerDA(0, name, null, index: 1));
            Show(new RemoveEffectOnSlotDA(name, 1));
            Show(new AddPlayerEffectDA(0, name, withTrigger: true));
            Show(new RemovePlayerEffectDA(0, name));
        }
        foreach (var trigger in new[] { TriggerEvent.NONE, TriggerEvent.SmallBoom })
        {
            Show(new CreateSmokeDA(slot.x, slot.y, trigger, triggerInMiddle: true));
            Show(new CreateSmokeDA(slot.x, slot.y, trigger, triggerInMiddle: false));
        }
        Show(new AbsorbEffectDA([1, 0], 0));
        Show(new ShowOrHideMapSlotTipDA(nameof(MapSlotEffect_Add30Mana), isShow: true));
        // Asks again for a tip that is already shown. This must be reported too, though nothing
        // new has to come in.
        Show(new ShowOrHideMapSlotTipDA(nameof(MapSlotEffect_Add30Mana), isShow: true));
        Show(new ShowOrHideMapSlotTipDA("", isShow: false));
    }

    [Fact]
    public void ATipThatIsClosedWhileItComesInIsReported()
    {
        var reports = 0;
        // Perform is used instead of Show, because the popup has to be closed before the report
        // comes.
        Board.Perform(new ShowOrHideMapSlotTipDA(nameof(MapSlotEffect_Add30Mana), isShow: true), _ => reports++);
        Host.WaitUntil(() => Manager.currentPopup is MapSlotTipPopup, "the tip is there");
        Manager.ClosePopupDirectly<MapSlotTipPopup>();
        Host.Wait(1);
        // The closing and the end of the entrance could each report, so exactly one is demanded.
        Assert.Equal(1, reports);
    }

    [Fact]
    public void WondersAndNPCsAreReported()
    {
        // A level above 1 is needed, as the wonder is rebuilt one level lower below.
        var wonder = Model.mapData.runtimeSundryObjects.Values.OfType<WonderSundry>().First(static wonder => wonder.level > 1);
        Show(new TriggerWonderDA(0, 1, wonder));
        Show(new ReconstructWonderDA(0, wonder.index, wonder.ownRace, wonder.wonderType, wonder.level - 1, wonder.wonderSkinId));
        // First a build that does not happen for lack of mana, then one that does: both ways must
        // report.
        Show(new BuildWonderDA(0, wonder.index, EWonderType.Empty, 1, isNotBuild: true, isServerForceAction: true, "", manaNotEnoughToBuild: true));
        Show(new BuildWonderDA(0, wonder.index, EWonderType.MissileBase, 1, isNotBuild: false, isServerForceAction: false, "", manaNotEnoughToBuild: false));

        // The new NPC needs a slot without one, and portals are left out.
        var free = Model.mapData.First(static slot => slot is { slotNPC: null, SlotEffect: not MapSlotEffect_Portal });
        Show(new CreateNPCAtPosDA(free.GetCoordinate(), new RoadBlockNPC(), 0, 1));
        var npc = free.slotNPC!;
        Show(new NPCNotifyDA(npc.npcID, npc, ENPCNotifyType.TurnStart, withTrigger: false));
        Show(new NPCRemoveDA(free.x, free.y, npc.npcID, ENPCRemoveMethod.Clear));
        Assert.False(Board.npcBehaTable.ContainsKey(npc.npcID));
        // The NPC has already been removed, so its notice finds no figure and must be reported all
        // the same.
        Show(new NPCNotifyDA(npc.npcID, npc, ENPCNotifyType.Special, withTrigger: true));
    }
}
