using Engine;

namespace ZarnGame;

/// <summary>The way into a battle and out of it. There is one for the life of the game.</summary>
public partial class BattleBridgeController : Component
{
    private static readonly WorldLocal<BattleBridgeController?> mInstance = new();

    /// <summary>None outside battles.</summary>
    [NotCopied] public ClientBattleControllerBase? battleController;

    public static BattleBridgeController Instance =>
        mInstance.Value != null ? mInstance.Value : throw new InvalidOperationException("There is no BattleBridgeController yet");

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
        places.CopyToBattleController(controller);
        battleController = controller;
    }
}
