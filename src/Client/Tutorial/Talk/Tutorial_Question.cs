using Engine;

namespace ZarnGame.Client;

/// <summary>Offers the lines of a conversation as answers. The first parameter may name the conversation of its title talk.</summary>
[NeedsRect]
public class Tutorial_Question : Tutorial_SubFunctionBase
{
    [Part] public Tutorial_Question_SingleAnswer btnTemplate = null!;
    public Tutorial_LargeTalkArea? titleTalk;
    public string largeTutorialId = "";

    /// <summary>The <c>sequence</c> of each line that is no answer.</summary>
    public List<int> ignoreList = [];

    /// <summary>By the <c>sequence</c> of the answer that runs them, after the finish actions.</summary>
    public Dictionary<int, List<TutorialActionData>> selectActions = [];

    [NotCopied] private readonly List<Tutorial_Question_SingleAnswer> currentButtons = [];

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        var answers = LargeTutorialExcelManager.Instance.GetListOfSingleID(largeTutorialId).FindAll(line => !ignoreList.Contains(line.sequence));
        if (answers.Count == 0)
        {
            Runtime.AbandonLeaf($"the question {largeTutorialId} has no answers");
            return;
        }
        Object.Active = true;
        currentButtons.Fill(btnTemplate, answers, (button, line) => button.init(line, isFirst: line == answers[0], OnClick_Selection));
        if (titleTalk == null || param1 == "") return;
        // Only an answer ends the question.
        titleTalk.closeCurrentLeafWhenFinish = false;
        titleTalk.RunFunctions(param1, "", "", []);
    }

    public void OnClick_Selection(Tutorial_Question_SingleAnswer answer)
    {
        RunInLeaf(finishActions.Concat(selectActions.GetValueOrDefault(answer.excel.sequence) ?? []));
        FinishThisSubFunction();
    }
}
