using Engine;

namespace ZarnGame.Battle;

/// <summary>Carries a battle in the scene: passes it the time, runs its routines and ends it with its object.</summary>
public sealed class BattleHost : Component
{
    [NotCopied] private ClientBattleControllerBase? carried;

    public ClientBattleControllerBase Controller => carried ?? throw new InvalidOperationException("No battle has been put here yet");

    public void Carry(ClientBattleControllerBase controller)
    {
        carried = controller;
        controller.Enter(this);
    }

    protected override void OnFrame() => carried?.OnFrame();

    protected override void OnDestroyed() => carried?.Leave();
}
