using System.Numerics;
using Engine;

namespace ZarnGame;

// One cast, step by step.
internal sealed partial class ClickingPlayer
{
    private EBattleBState Step => Panel.bottomArea.currentState;

    private AbstractZarnCardBase Card => Panel.bottomArea.currentCard!;

    /// <summary>
    /// Keeps both players alive and gives the own one what the cards need: mana, a ready skill, a rival nearby with something to lose, wonders, a bomb or a
    /// god.
    /// </summary>
    /// <returns>Whether the battle has something to show first.</returns>
    private bool Prepare()
    {
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            foreach (var player in model.alivePlayers) player.currentLife = player.info.maxLife;
            var own = model.getPlayer(0)!;
            own.currentMana = CardNeeds.Mana;
            if (!HasCastSkill)
            {
                own.activeSkillCard.IsSkillUsable = true;
                own.activeSkillCard.turnLeft = 0;
            }
        }
        Panel.RefreshUI(EUIType.Hand | EUIType.Skill | EUIType.Info);
        if (!Widgets().Any(IsUntried)) return false;

        Seat.handler!.HandleAction(new TestPIAction(0, CardNeeds.Give(battle, [.. cards.Except(CastCards)]), foolDirectDamageSecret: false));
        return true;
    }

    /// <summary>Goes one step further each time and all the way back with Escape, until the card is played or finds no target.</summary>
    private void Cast(BattleCardBehaviourBase widget)
    {
        var card = widget.card!;
        var (name, stepCount, inputs) = (card.GetType().Name, card.GetKestrandeCastChain().Count, battle.pastPIAQueue.Count);
        for (var steps = 1; steps <= stepCount; steps++)
        {
            var reached = Begin(widget, steps);
            for (var presses = 0; presses < reached; presses++) Escape();
            Assert.True(Step == EBattleBState.PlayerIdle, $"Escape leaves {name} in {Step}");
            Assert.Null(OverlapUIManager.Instance.currentPopup);
            if (reached < steps) return;
        }
        Assert.Equal(stepCount, Begin(widget, stepCount));
        if (!AnswerStep())
        {
            while (Step != EBattleBState.PlayerIdle) Escape();
            return;
        }
        Assert.True(Step == EBattleBState.PlayerIdle, $"{name} stays in {Step}");
        // The rules may still refuse what the screen let through; the card is tried again in the next turn.
        if (battle.pastPIAQueue.Count == inputs) return;
        if (widget is BattleActiveSkillCard) HasCastSkill = true;
        else CastCards.Add(card.cardBaseExcel!.id);
    }

    private void Escape()
    {
        var before = Step;
        host.PressBack();
        host.WaitUntil(() => Step != before, $"Escape has left {before}");
        host.Wait(Settles);
    }

    /// <summary>The clock runs out in the middle of a cast, and the battle throws for the player.</summary>
    private void RunOutOfTime(BattleCardBehaviourBase widget, int steps)
    {
        Begin(widget, Math.Min(steps, widget.card!.GetKestrandeCastChain().Count));
        Seat.RefreshTurnTime(0, 0.1f);
        host.Wait(0.1 + Settles);
        Assert.Equal(EBattleBState.PlayerBlock, Step);
        Assert.Null(OverlapUIManager.Instance.currentPopup);
        Assert.False(host.IsShown("btnUse"));
        battle.ActForPlayers();
        host.WaitUntil(() => !IsAsked, "the forced throw", MostFramesOfACast);
    }

    /// <summary>Clicks the card and answers its steps up to the given one, which stays open.</summary>
    /// <returns>The number of the open step: smaller if an earlier one has no target.</returns>
    private int Begin(BattleCardBehaviourBase widget, int steps)
    {
        host.Click(widget.Object);
        Assert.True(Step != EBattleBState.PlayerIdle,
            $"A click on {widget.card!.GetType().Name} starts nothing; it hit {(Pointer.Over is { } hit ? hit.Path : "nothing")}");
        host.Wait(Settles);
        var open = 1;
        while (open < steps && AnswerStep()) open++;
        return open;
    }

    /// <returns>Whether the open step had something to click.</returns>
    private bool AnswerStep()
    {
        var (step, name) = (Step, Card.GetType().Name);
        switch (step)
        {
            case EBattleBState.CardDistance or EBattleBState.ChooseCharacterOverHead:
                if (FindTarget() is not { } point) return false;
                host.Click(point);
                host.Wait(Settles);
                if (OverlapUIManager.Instance.currentPopup is PlayerSelectPanelGai list) host.Click(list.useBtn.Object);
                break;
            case EBattleBState.CardArea:
                host.Click("btnUse");
                break;
            case EBattleBState.CardSpec_RemoteDice:
                var numbers = host.Find<StepControlPanelGai>();
                ClickAndSettle(numbers.steps.Last(static button => button.Active));
                if (Step == step && numbers.IsOpen) host.Click(numbers.useBtn.Object);
                break;
            case EBattleBState.CardSpec_RemoteDiceNew:
                if (host.World.FindComponent<UIBattleCardTargetCommand>() is { } targets) ClickAndSettle(targets._buttons[0].Object);
                ClickAndSettle(host.Find<UIDiceButton>().Object);
                host.Click("btnUse");
                break;
            case EBattleBState.CardSpec_Reconstruction:
                var kinds = host.Find<BattleWonder_ReconstructPanel>();
                var isTactic = battle.dataModel.mapData.GetWonderObject(Panel.bottomArea.usingCardInput!.otherParam1)!.wonderType == EWonderType.TacticCenter;
                ClickAndSettle((isTactic ? kinds.btnMissile : kinds.btnTactic).Object);
                if (Step == step && kinds.IsOpen) host.Click(kinds.btnYes.Object);
                break;
        }
        host.WaitUntil(() => Step != step, $"{name} has left {step}", mostFrames: 60);
        host.Wait(Settles);
        return true;
    }

    private void ClickAndSettle(SceneObject button)
    {
        host.Click(button);
        host.Wait(Settles);
    }

    /// <summary>A point where a player would click: a wonder, a hero's chest, or a slot. Rivals come first.</summary>
    private Vector2? FindTarget()
    {
        var input = Panel.bottomArea.usingCardInput!;
        IEnumerable<Vector3> places;
        if (Card.GetDistance().rule == EDistanceRule.Wonders)
        {
            places = battle.wonderBehaTable.Values
                .Where(view => Card.FitsWonder(view.wonder!, battle.dataModel, input))
                .SelectMany(static view => Enumerable.Range(1, 3).Select(height => view.Transform.Position + new Vector3(0, 3 * height, 0)));
        }
        else if (Step == EBattleBState.ChooseCharacterOverHead)
        {
            places = battle.runtimeModel.alivePlayers.AsEnumerable().Reverse()
                .Where(player => Fits(aimed =>
                {
                    aimed.targetSlot = player.Place;
                    aimed.targetPlayerIndex = player.playerIndex;
                }))
                .Select(player => battle.GetCharacter(player.playerIndex)!)
                .SelectMany(static token =>
                    new[] { 0.5f, 0.15f, 0.85f }.Select(share => Vector3.Lerp(token.Transform.Position, token.headPos.Position, share)));
        }
        else
        {
            places = battle.slotBehaTable.Values.SelectMany(static row => row.Values).Where(slot => Fits(aimed => aimed.targetSlot = new(slot.x, slot.y)))
                .Select(static slot => slot.Transform.Position + new Vector3(0, 1.5f, 0));
        }
        return places.Select(static place => (Vector2?)ScreenPoints.FromWorld(place, Camera.Main))
            .FirstOrDefault(static point => Pointer.HitsAt(point!.Value) is [] or [{ Object.Parent.Tag: "BlackPanel" }, ..]);

        bool Fits(Action<UsingCardInput> aim)
        {
            var aimed = input.Clone();
            aim(aimed);
            return Card.checkUsingForKestrade(battle, aimed).IsGeneralSuccsess()
                && MapTargetCompter.isViableTarget(battle.dataModel, aimed, Card.GetTargetType()).IsGeneralSuccsess()
                && Card.IsEffectiveAt(battle.dataModel, aimed);
        }
    }
}
