using Engine;

namespace ZarnGame.Client;

/// <summary>The way into a battle and out of it. There is one for the life of the game.</summary>
public partial class BattleBridgeController : Component
{
    private static readonly WorldLocal<BattleBridgeController?> mInstance = new();

    /// <summary><c>null</c> outside battles.</summary>
    [NotCopied] public ClientBattleControllerBase? battleController;

    /// <summary>Nobody at this device plays the latest battle.</summary>
    [NotCopied] private bool isSpectated;

    /// <summary>Only this device knows of the latest battle.</summary>
    [NotCopied] private bool isLocal;

    /// <summary>Created on first use.</summary>
    public static BattleBridgeController Instance =>
        mInstance.Value != null ? mInstance.Value : new SceneObject("BattleBridge").AddComponent<BattleBridgeController>();

    /// <summary>A battle's conclusion has been applied to the player. Screens that show its effects, such as an event's schedule, listen.</summary>
    public event Action<FinishBattleEvent>? Concluded;

    internal void NotifyConcluded(FinishBattleEvent finish) => Concluded?.Invoke(finish);

    protected override void OnCreated() => mInstance.Value = this;

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(mInstance.Value, this)) mInstance.Value = null;
    }

    public void DestroyBattleController()
    {
        if (battleController == null) return;
        Destroy(battleController.host.Object);
        battleController = null;
    }

    /// <summary>Takes away whatever battle runs, and all that belongs to it.</summary>
    public void EndDemoBattle()
    {
        CoroutineRunner.Instance.StopAllRoutines();
        DisplayerHandler.Instance.OnGameFinish();
        DestroyBattleController();
    }

    /// <summary>Puts a battle into the scene; its setting, seats and callbacks come next.</summary>
    private void Open(ClientBattleControllerBase controller)
    {
        var places = StaticDataGetter.GetBattleControllerPrefab(controller.GetConnectionType())!;
        places.Object.AddComponent<BattleHost>().Carry(controller);
        if (GameDefinitions.Instance.AI_TEST_IS_ON) places.Object.AddComponent<AIBehaviorProducer>();
        places.CopyToBattleController(controller);
        battleController = controller;
        isSpectated = controller.IsSpectated;
        isLocal = controller is ClientLocalBattleController;
    }
}
