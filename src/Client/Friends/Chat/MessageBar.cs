using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Shows private messages as they arrive, over whatever screen is open. During a battle they wait: their time runs only while they are shown.
/// </summary>
public class MessageBar : UIBarBase
{
    private const float FadeSeconds = 0.2f;

    /// <summary>In the lobby a message stays for long. Over other screens it would be in the way.</summary>
    private const float HurryOutsideLobby = 10;

    [Part] private RectTransform populateChatPlace = null!;
    [Part] private VerticalGroup verticalLayout = null!;
    [Part] private ObjectPool ObjectPooler = null!;

    /// <summary>Oldest first.</summary>
    [NotCopied] public readonly List<SingleMessageInMessageBar> nowShowingList = [];

    public override bool isImportant => true;

    public void AddNewItem(string name, string content, string senderPlayerKey)
    {
        var item = ObjectPooler.GetObject<SingleMessageInMessageBar>();
        item.Transform.SetParent(populateChatPlace, keepWorldPlace: false);
        item.Transform.SetAsLastSibling();
        item.Object.Active = true;
        item.Init(name, content, senderPlayerKey);
        item.Show(GameDefinitions.Instance.FRIEND_MESSAGE_SHOW_TIME);
        nowShowingList.Add(item);
        FadeOutOverflowedMsg();
    }

    public void FadeOutSameSenderMessage(string playerKey) => nowShowingList.FindAll(item => item.m_SenderPlayerKey == playerKey).ForEach(FadeOut);

    protected override void OnFrame()
    {
        base.OnFrame();
        var isFree = BattleFlow.Instance.Place is PlayerPlace.Lobby or PlayerPlace.Searching;
        // Many screens hide all bars when they open.
        if (isFree && !IsOpen && nowShowingList.Count > 0) Screens.ShowBar<MessageBar>();
        else if (!isFree && IsOpen) Screens.HideBar<MessageBar>();
    }

    protected override void OnFrameWhileShown()
    {
        var passed = Clock.FrameTime * (Screens.GetTopUIType() == typeof(MainPanel) ? 1 : HurryOutsideLobby);
        for (var i = nowShowingList.Count - 1; i >= 0; i--)
        {
            if ((nowShowingList[i].remainSecond -= passed) <= 0 || nowShowingList[i].IsAnswered) FadeOut(nowShowingList[i]);
        }
    }

    /// <summary>The newest items that fit stay. The others go at once: while they faded, the column would reach beyond the window.</summary>
    private void FadeOutOverflowedMsg()
    {
        while (nowShowingList.Sum(item => item.Object.Rect.Height + verticalLayout.Gap) > populateChatPlace.Height)
        {
            ObjectPooler.DestroyObject(nowShowingList[0].Object);
            nowShowingList.RemoveAt(0);
        }
    }

    private void FadeOut(SingleMessageInMessageBar item)
    {
        nowShowingList.Remove(item);
        item.FadeOut();
        // A routine of the pool would end when the bar is hidden meanwhile, and the item would stay in the column.
        StartRoutine(ObjectPooler.DestroyObjectDelay(item.Object, FadeSeconds));
    }
}
