/*
 * Shows a shared replay in a chat in two stages. InitMessage clears the panel, reads the link and
 * fills title and text; SetData later adds the fetched entry and replaces the loading image with
 * the content. The list type from the link is kept between the two, so InitMessage has to come
 * first. Clicks do nothing until an entry is there.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A chat message that holds a replay link. It waits after <see cref="InitMessage"/> until its host has fetched the entry.</summary>
[NeedsRect]
public class SingleSimpleReplayPanelForChat : Component
{
    [Part] public Image TitleLeftImage = null!;
    [Part] public Sprite titleSpriteTV = null!;
    [Part] public Sprite titleSpriteScroll = null!;
    [Part] public Text TitleText = null!;
    [Part] public Text MessageText = null!;
    [Part] public SmallPlayerList smallPlayers = null!;
    [Part] public Text viewCountText = null!;
    [Part] public Text timeText = null!;
    [Part] public ReplayReactions reactions = null!;
    [Part] public SceneObject watchButton = null!;
    [Part] public SceneObject LoadingImage = null!;
    [Part] public SceneObject loadedContent = null!;

    [NotCopied] private SimpleBattleReplay? simpleReplay;
    [NotCopied] private EReplayListType eReplayListType;

    public void InitMessage(UserMessageDBEntity message, string senderName)
    {
        // Without this, a panel used again would go on showing and opening its earlier replay.
        ClearData();
        UrlBuildAndParse.ResolveReplayURL(message.SendMessage, out _, out eReplayListType, out var arenaLv, out _, out var text);
        // Self and None count as a player's own replay and get the scroll and the plain caption; a
        // link of type Top, for example, gets the TV and the other caption.
        var isOwn = eReplayListType is EReplayListType.Self or EReplayListType.None;
        TitleLeftImage.Sprite = isOwn ? titleSpriteScroll : titleSpriteTV;
        TitleText.Content = ReplayTexts.Get(isOwn ? "SharedBy" : "SharedTopBy", senderName, arenaLv);
        MessageText.Content = text;
    }

    public void SetData(SimpleBattleReplay entry)
    {
        simpleReplay = entry;
        // This changes the caller's entry itself, so other holders of the same object see the new
        // type.
        entry.replayType = eReplayListType;
        LoadingImage.Active = false;
        loadedContent.Active = true;
        smallPlayers.SetData(entry);
        timeText.Content = ReplayTexts.AgeOf(entry.recordBase.finishTime);
        viewCountText.Content = MathExtension.GetAbbreviationString(entry.recordBase.views);
        reactions.SetData(entry);
        // A replay of another version can't be started from here, but its details still open.
        watchButton.Active = entry.recordBase.IsOfThisVersion();
    }

    public void ClearData()
    {
        simpleReplay = null;
        LoadingImage.Active = true;
        loadedContent.Active = false;
    }

    public void OnClick_Watch()
    {
        if (simpleReplay is not null) new GetReplayDetailRequestAndResponseHandler(simpleReplay.recordBase.key).Send();
    }

    public void OnClick_Info()
    {
        if (simpleReplay is not null && Screens.PopupDirectly<ReplayResultOutsidePopup>() is { } popup) popup.Init(simpleReplay);
    }
}
