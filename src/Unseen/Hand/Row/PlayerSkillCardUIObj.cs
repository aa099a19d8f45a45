using Engine;

namespace ZarnGame.Unseen;

/// <summary>The skill in the row of the <see cref="UIHandCardViewer"/>, with a ring that fills while it cools down.</summary>
public class PlayerSkillCardUIObj : BattleCardUIObj
{
    [Part] public Text _remainText = null!;
    [Part] public Image _fillIcon = null!;
    [Part] public SceneObject _nonUsableSet = null!;

    public override async Task SetCardInfo(CardInfo info)
    {
        if (info is not PlayerSkillCardInfo skill) throw new ArgumentException("[PlayerSkillCardUIObj.SetCardInfo] cardInfo wrong type.");
        await base.SetCardInfo(info);
        _fillIcon.FillAmount = skill.TotalCount > 0 ? 1 - ((float)skill.RemainCount / skill.TotalCount) : 1;
        _remainText.Content = $"{skill.RemainCount}";
    }

    public override void SetUseable(bool isUsable)
    {
        base.SetUseable(isUsable);
        _nonUsableSet.Active = !isUsable;
    }
}
