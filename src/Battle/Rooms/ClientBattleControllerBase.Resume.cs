using Engine;

namespace ZarnGame.Battle;

// Rebuilds a running battle from its past inputs.
public partial class ClientBattleControllerBase
{
    /// <summary>Seconds taken off the server's clock for the way of its answer.</summary>
    private const float TravelTime = 1;

    /// <summary>The indices of all inputs that the room has sent.</summary>
    protected readonly SortedSet<int> executedPIA = [];

    /// <summary>Call after <see cref="StartGame"/>. Afterwards the battle stands as if it had been shown up to here.</summary>
    /// <param name="actionTime">Seconds left for the open question.</param>
    public virtual void ResumeGameOperation(IReadOnlyList<PlayerInputActionBase> pastPIA, float actionTime)
    {
        if (pastPIA.Count == 0) return;
        QuickExecutePia(pastPIA);
        ShowMap();
        ShowPlayer();
        ShowUI();
        if (ShowEndIfReached()) return;
        AssignControll(actionTime - TravelTime);
        SendAckWhenNec();
        AskAgain();
    }

    /// <summary>Runs the inputs without display handlers and with seats that never answer, so both models end up at the last of them.</summary>
    private void QuickExecutePia(IReadOnlyList<PlayerInputActionBase> pastPIA)
    {
        var (handlers, seats, reportProgress) = (handlerTable, playerInputs, StoreAction_OnMissionProgress);
        handlerTable = [];
        playerInputs = seats.ToDictionary(static seat => seat.Key, static _ => new BattleInputExecutorBase());
        StoreAction_OnMissionProgress = null;
        try
        {
            foreach (var pia in pastPIA)
            {
                executedPIA.Add(pia.piaIndex);
                ExecutePlayerInputAction(pia);
                if (pia is InitGamePIAction) this.SeatPlayers();
            }
        }
        finally
        {
            handlerTable = handlers;
            playerInputs = seats;
            dataModel.OnAddMissionProgress = StoreAction_OnMissionProgress = reportProgress;
        }
        this.SeatPlayers();
    }

    private void ShowMap()
    {
        var map = runtimeModel.mapData;
        foreach (var sundry in map.runtimeSundryObjects.Values) createSundry(sundry);
        var template = StaticDataGetter.LoadSlotPrefab("MapSlot");
        foreach (var slot in map.GetAllSlots())
        {
            var wonder = slot.SlotEffect is MapSlotEffect_Wonder link ? map.GetWonderObject(link.linkWonderId) : null;
            BoardBuilder.AddSlot(this, template, slot, (view, _) => view.SetData(slot, wonder, false));
            if (slot.slotNPC is BuildingBase building) createBuilding(slot.x, slot.y, building);
            else if (slot.slotNPC is { } npc) createNPC(slot.x, slot.y, npc);
        }
    }

    private void ShowPlayer()
    {
        const int OffBoard = -999;
        InitPlayerDAHandler.CreateTokens(this);
        foreach (var character in playerBehaList)
        {
            if (character == null) continue;
            var player = character.playerBaseData;
            character.EnterBattle(runtimeModel.mapData.startPoints[player.playerIndex]);
            character.SetToZarnGamePosition(player.currentSlot?.x ?? OffBoard, player.currentSlot?.y ?? OffBoard);
            character.SetRotation(player.currentDirection);
            character.RefreshPossessObject();
        }
    }

    private void ShowUI()
    {
        RefreshInputs(EUIType.Init);
        OverlapUIManager.Instance.InitPanelAtGameStart(dataModel);
        if (this.GetInputPanel() is not { } panel) return;
        panel.Anim_ShowPanel(null);
        IBattleSurroundings.Current.ResumeQuests(campaignController);
        List<ICut> cuts = [new DummyCut("PlayerBarTween")];
        CutSystem.Instance.ResetCuts(cuts);
        CutSystem.Instance.ExecuteCuts(cuts, Lifetime).Forget();
        RefreshInputs(EUIType.Hand | EUIType.Skill);
    }

    private void AssignControll(float actionTime)
    {
        // A time of 0 would block the panel; the room acts for a late player by itself.
        var isFree = dataModel.modelState is EBattleModelState.WaitingSystemAction or EBattleModelState.AcceptInputAction;
        SetAcionTime(Math.Max(actionTime, TravelTime), isTurnAction: isFree);
        var current = runtimeModel.currentPlayerIndex;
        if (current < 0) return;
        this.ShowTurnOf(current);
        CreateStepNumbers();
        DisplayerHandler.Instance.SetPlayerHPBarLayer(current);
        PlayMusic();
        RefreshInputs(EUIType.Hand | EUIType.Skill | EUIType.Dice | EUIType.Info | EUIType.StartTurn);
        // The throw ends a player's time to act. What follows has a time of its own.
        if (!runtimeModel.IsBeforeThrow) RefreshTurnTime(-1);
        RefreshTurnTime(GetActionTime());
        ResumeCountDown();
    }

    /// <summary>Repeats the acknowledgement that the room may still be waiting for.</summary>
    private void SendAckWhenNec()
    {
        EAckType? stage = dataModel.LastDA() switch
        {
            SelectBuildWonderDA => EAckType.SelectBuildWonder,
            SelectBuyIngredientDA => EAckType.SelectBuyIngredient,
            SomeoneTurnEndDA => EAckType.EndTurn,
            _ => null,
        };
        if (stage is { } reached) SendAck(reached);
    }

    /// <returns>Whether the battle has ended meanwhile, or the player had left it.</returns>
    private bool ShowEndIfReached()
    {
        var ownKey = GetSelfPlayerBase()?.info.playerAccountId;
        var end = recordBattleDADic.Values.SelectMany(static turn => turn.Values).SelectMany(static actions => actions)
            .FirstOrDefault(action => action is GameOverDA || action is PlayerLeaveDA left && left.playerKey == ownKey);
        if (end is null) return false;
        handlerTable[end.GetType()].Clone().ExecuteDA(end, this, FinishDA);
        return true;
    }
}
