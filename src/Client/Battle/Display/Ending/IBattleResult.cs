namespace ZarnGame;

/// <summary>The screen that tells how a battle ended. It lies over a blurred picture of the stage.</summary>
public interface IBattleResult
{
    /// <summary>The server has told how the battle counts.</summary>
    bool IsConcluded { get; }

    /// <param name="end">None for a player who has left before it.</param>
    void Init(ClientBattleControllerBase controller, GameOverDA? end);

    /// <summary>Shows the bar that leads from a battle of two players to its result.</summary>
    /// <param name="onShown">The bar hides the stage.</param>
    void ShowPostBar(Action onShown);

    /// <summary>The result comes without that bar.</summary>
    void SkipPostBar();
}
