namespace ZarnGame.Client;

/// <summary>A seat of a battle that this device only shows. All seats report to the same <see cref="SpectatorPanel"/>.</summary>
public abstract class SpectatedBattleInput : OskraBattleInputExecutorBase
{
    /// <summary>The panel may outlive this battle, whose late callbacks must not reach it.</summary>
    public override void Leave() => reciever = null;
}
