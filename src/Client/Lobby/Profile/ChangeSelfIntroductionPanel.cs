/*
 * Edits the player's introduction through TextEditPopup; the stored default counts as no text, so
 * the field then starts empty.
 */
namespace ZarnGame.Client;

public class ChangeSelfIntroductionPanel : TextEditPopup
{
    public void SetData(string currentIntroduction, int letterLimit) => Edit<ChangePlayerSelfIntroductionRequest>(
        currentIntroduction == GameDefinitions.Instance.DEFAULT_SELF_INTRODUCTION ? "" : currentIntroduction, letterLimit,
        ConnectionController.Instance.SendChangePlayerSelfIntroductionRequest);
}
