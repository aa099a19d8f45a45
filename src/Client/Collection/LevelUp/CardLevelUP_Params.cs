/*
 * Builds one row per raised attribute from a template and plays the rows in turn. Init fills the
 * list, and StartNextRow starts the row at nowIndex and moves the index on. Each row's finish
 * callback leads back to StartNextRow until the list is used up and ParamFinish runs.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The rows of the level-up popup, which play one after another.</summary>
[NeedsRect]
public class CardLevelUP_Params : Component
{
    [Part] public SingleAttributeInLevelUpPanel singleParamPre = null!;

    /// <summary>Called when the last row has finished, unless the rows were skipped together.</summary>
    [NotCopied] public Action? ParamFinish;

    [NotCopied] private readonly List<SingleAttributeInLevelUpPanel> listOfAtr = [];
    [NotCopied] private int nowIndex;

    public void Init(List<CardInfoPanel.LevelUpAttribute> attributes)
    {
        nowIndex = 0;
        listOfAtr.ForEach(row => Destroy(row.Object));
        listOfAtr.Clear();
        foreach (var attribute in attributes)
        {
            var row = SceneObject.Instantiate(singleParamPre.Object, Transform).GetComponent<SingleAttributeInLevelUpPanel>()!;
            row.Object.Active = true;
            row.Init(attribute.Title, attribute.OriginValue, attribute.Offset);
            row.finshCallback = StartNextRow;
            listOfAtr.Add(row);
        }
    }

    public void StartNextRow()
    {
        if (nowIndex < listOfAtr.Count) listOfAtr[nowIndex++].StartAnim();
        else ParamFinish?.Invoke();
    }

    public void SkipCurrentRow()
    {
        // nowIndex already points past the running row, so at 2 the row at 1 is skipped; at 0 no
        // row has started.
        if (nowIndex > 0) listOfAtr[nowIndex - 1].Skip();
    }

    public void QuickEnd()
    {
        foreach (var row in listOfAtr)
        {
            // Cleared first, because Skip ends in FinishAnim, which would otherwise start the next
            // row.
            row.finshCallback = null;
            row.Skip();
        }
    }
}
