using Engine;

namespace ZarnGame.Client;

// The server's battle events wait here until a battle can take them, one per frame.
public partial class BattleBridgeController
{
    [NotCopied] private readonly Lock lockEvents = new();
    [NotCopied] private readonly Queue<EventBase> eventQueue = [];

    /// <summary>True from the moment a room is formed until its battle has been set up.</summary>
    public static bool hasBufferingFight => Flow.Place == PlayerPlace.Entering;

    private static BattleFlow Flow => BattleFlow.Instance;

    public void OnRecieve_StartMatchmakingEvent(StartMatchmakingEvent start)
    {
        Flow.Enter();
        Enqueue(start, dropsOlder: true);
    }

    public void OnRecieve_StartAIvsAIMatchmakingEvent(StartAIvsAIMatchmakingEvent start) => Enqueue(start, dropsOlder: true);

    public void OnRecieve_BattlePlayerInputEvent(BattlePlayerInputEvent input) => Enqueue(input);

    public void OnRecieve_AbsentPlayersEvent(AbsentPlayersEvent absences) => Enqueue(absences);

    /// <summary>The conclusion reaches the battle behind its last inputs.</summary>
    public void OnRecieve_FinishBattleEvent(FinishBattleEvent finish) => Enqueue(finish);

    /// <summary>Forgets the queued events and any start that is being prepared.</summary>
    public void ClearQueueAndStopCoroutines()
    {
        ClearQueue();
        StopAllRoutines();
        StopWatchdog();
    }

    protected override void OnFrame()
    {
        switch (TakeEvent())
        {
            case StartMatchmakingEvent start:
                StartRoutine(Prepare1v1Battle(start.roomSetting?.battleSetting));
                break;
            case StartAIvsAIMatchmakingEvent start:
                StartRoutine(PrepareAIvAIBattle(start.battleSetting));
                break;
            case BattlePlayerInputEvent { pia: { } pia }:
                battleController!.EnqueuePlayerInputAction(pia);
                if (pia is InitGamePIAction) StopWatchdog();
                break;
            case AbsentPlayersEvent absences:
                battleController!.SetAbsentPlayers(absences.absentPlayers);
                break;
            case FinishBattleEvent finish:
                battleController!.finishBattleEvent = finish;
                break;
        }
    }

    /// <param name="dropsOlder">Late inputs of an earlier battle would otherwise block this event for ever.</param>
    private void Enqueue(EventBase battleEvent, bool dropsOlder = false)
    {
        lock (lockEvents)
        {
            if (dropsOlder) eventQueue.Clear();
            eventQueue.Enqueue(battleEvent);
        }
    }

    private EventBase? TakeEvent()
    {
        lock (lockEvents)
        {
            if (!eventQueue.TryPeek(out var next)) return null;
            var isStart = next is StartMatchmakingEvent or StartAIvsAIMatchmakingEvent;
            return isStart || !hasBufferingFight && battleController is { TakesServerEvents: true } ? eventQueue.Dequeue() : null;
        }
    }

    private void ClearQueue()
    {
        lock (lockEvents) eventQueue.Clear();
    }
}
