using Engine;

namespace ZarnGame.Unseen;

/// <summary>Makes the card views of the <see cref="UIHandCardViewer"/>, and pools those that leave the hand.</summary>
[NeedsRect]
public class UIHandCardProvider : Component
{
    [Part] public BattleCardUIObj _handCardPrefab = null!;
    [Part] public PlayerSkillCardUIObj _playerSkillCardPrefab = null!;
    [Part] public LineUpBar _handCardLineBar = null!;

    /// <summary>Where a view waits for its first line-up.</summary>
    [Part] public Transform _cardSpawnTransform = null!;
    [NotCopied] private readonly Stack<BattleCardUIObj> _handCardPool = new();
    [NotCopied] private readonly Stack<BattleCardUIObj> _playerSkillPool = new();

    /// <returns>An inactive view of the class that fits the info.</returns>
    public BattleCardUIObj CreateHandCard(CardInfo info)
    {
        var isSkill = info is PlayerSkillCardInfo;
        if (!(isSkill ? _playerSkillPool : _handCardPool).TryPop(out var view))
        {
            view = SceneObject.Instantiate(isSkill ? _playerSkillCardPrefab : _handCardPrefab, _handCardLineBar.Rect);
        }
        view.Transform.Position = _cardSpawnTransform.Position;
        view.LineUpUnit.CardPriority = isSkill ? 0 : 1;
        view.Object.Active = false;
        return view;
    }

    public void ReuseCard(BattleCardUIObj view) => (view is PlayerSkillCardUIObj ? _playerSkillPool : _handCardPool).Push(view);
}
