using Engine;

namespace ZarnGame;

/// <summary>The life of a player, shown over his token.</summary>
public interface ILifeBar
{
    void SetEnable(bool isEnabled);

    /// <param name="isSelf">The player is on this client's side.</param>
    void InitHPBar(PlayerBase player, Transform anchorPoint, bool isSelf, int totalPlayer);

    void SetHPValue(PlayerBase player);
}
