using Engine;

namespace ZarnGame;

// The server's battle events wait here until a battle can take them, one per frame.
public partial class BattleBridgeController
{
    /// <summary>False after a start has timed out, until the queue is cleared: that battle's inputs are of no use.</summary>
    public bool ALLOW_RECIEVE_BATTLE_EVENT = true;

    /// <summary>True from the moment a start event is queued until its battle has been set up.</summary>
    [NotCopied] public bool hasBufferingFight;

    [NotCopied] private readonly Lock lockEvents = new();
    [NotCopied] private readonly Queue<EventBase> eventQueue = [];

    public void OnRecieve_StartMatchmakingEvent(StartMatchmakingEvent start)
    {
        hasBufferingFight = true;
        Enqueue(start, dropsOlder: true);
    }

    public void OnRecieve_StartAIvsAIMatchmakingEvent(StartAIvsAIMatchmakingEvent start) => Enqueue(start, dropsOlder: true);

    /// <summary>Starts nothing: friendly battles begin with a <see cref="StartMatchmakingEvent"/> like all others.</summary>
    public void OnRecieve_StartFriendFightEvent(StartFriendFightEvent start) => hasBufferingFight = false;

    public void OnRecieve_BattlePlayerInputEvent(BattlePlayerInputEvent input)
    {
        if (ALLOW_RECIEVE_BATTLE_EVENT) Enqueue(input);
    }

    /// <summary>The conclusion reaches the battle behind its last inputs.</summary>
    public void OnRecieve_FinishBattleEvent(FinishBattleEvent finish) => Enqueue(finish);

    /// <summary>Forgets the queued events and any start that is being prepared.</summary>
    public void ClearQueueAndStopCoroutines()
    {
        ClearQueue();
        StopAllRoutines();
        StopWatchdog();
        ALLOW_RECIEVE_BATTLE_EVENT = true;
        hasBufferingFight = false;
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
