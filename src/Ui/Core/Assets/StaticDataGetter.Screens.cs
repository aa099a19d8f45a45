/*
 * Finds the templates, pictures, fonts and sounds of screens by name. The template loaders differ
 * in their folder but not in what they find: FindAsset keeps only what follows the last slash, so
 * LoadChatObject and LoadMotionEmoji give the same template for the same name. Nullable results
 * are null when nothing is found; the other loaders throw PrefabNotFoundException. LoadFont only
 * checks a name and returns it, not an asset.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Screens and the pieces they are filled with.</summary>
public static partial class StaticDataGetter
{
    /// <summary>A screen element's template, by its class's name.</summary>
    public static SceneObject LoadUI(string name) => TemplateOf("UI/", name);

    /// <summary>Loads the template asynchronously, so that a loading indicator can be drawn first.</summary>
    public static async Task<SceneObject> LoadUIAsync(string name)
    {
        // LoadUI runs in one go, so the wait has to come before it: without it, the template would
        // be loaded before the caller gets control back.
        await Delay.NextFrame();
        // A missing template throws here, a frame after the call, so the exception reaches whoever
        // awaits the task.
        return LoadUI(name);
    }

    public static SceneObject? LoadUISingleObject(string name) => FindAsset<SceneObject>("UI/SingleObject/", name);

    public static SceneObject? LoadSelectionBar() => LoadUISingleObject("SelectionBar");

    public static SceneObject LoadRewardUIBaseInCharCardInfo(string name) => TemplateOf("UI/RewardPrefabInCharCardInfo/", name);

    public static SceneObject LoadRewardUIBaseInMailInfo(string name) => TemplateOf("UI/RewardPrefabInMailInfo/", name);

    public static SceneObject LoadRewardUIBaseInSingleBattleResultPop(string name) => TemplateOf("UI/RewardPrefabInSingleModeResultPanel/", name);

    public static SceneObject LoadMotionEmoji(string name) => TemplateOf("Prefab/Emoji/", name);

    public static SceneObject LoadChatObject(string name) => TemplateOf("Prefab/Chat/", name);

    public static SceneObject LoadGachaItemPrefab(string name) => TemplateOf("Prefab/Gacha/", name);

    public static SceneObject LoadQuestButton(string name) => TemplateOf("Prefab/Quest/", name);

    public static SceneObject LoadMissionAnim(string name) => TemplateOf("Prefab/MissionAnim/", name);

    public static SceneObject LoadRewardItemContent(string name) => TemplateOf("Prefab/RewardItem/RewardItem_Content/", name);

    public static SceneObject GetKnockoutRewardPopupItem() => TemplateOf("Prefab/Knockout/", "KnockoutRewardPopupItem");

    public static SceneObject? LoadTutorialObjct(string name) => FindAsset<SceneObject>("tutorial", name);

    public static Sprite LoadSprite(string name) => SpriteOf("Sprite/", name);

    public static Sprite LoadHintIcon(string name) => SpriteOf("Sprite/HintImage/", name);

    public static Sprite LoadBinarySwitchButtonSprite(bool on) => SpriteOf("Sprite/Option/", on ? "BtnGreen" : "BtnRed");

    /// <summary>
    /// PathOf puts the slash between folder and name: "Cat" and "01" load Sprite/Emoji/Cat/01, the
    /// same sprite that the other overload finds for "Cat/01".
    /// </summary>
    public static Sprite LoadEmojiSprite(string folder, string name) => SpriteOf("Sprite/Emoji/" + folder, name);

    public static Sprite LoadEmojiSprite(string combinedName) => SpriteOf("Sprite/Emoji/", combinedName);

    public static Sprite LoadEmojiIcon(string name) => SpriteOf("Sprite/EmojiIcon/", name);

    public static Sprite LoadAnnouncementImage(string name) => SpriteOf("Sprite/Announcement/", name);

    public static Sprite LoadLoadingPage(string name) => SpriteOf("Sprite/LoadingPage/", name);

    public static Sprite LoadLogoIcon(string language) => SpriteOf("Sprite/Logo/", "Logo_" + language);

    public static Sprite LoadStoryStageButtonImage(string name) => SpriteOf("Sprite/StoryStageButton/", name);

    /// <summary>The font's family name; <c>null</c> if no file was added for it.</summary>
    public static string? LoadFont(string name) => FontLibrary.Current.HasFamily(name) ? name : null;

    /// <summary>
    /// Music and sound effects come from one library and are found by name alone, so a name must
    /// not stand for both. The folder serves only the exception's message.
    /// </summary>
    public static SoundClip LoadMusic(string name) => LoadAsset<SoundClip>("Audio/Music/", name);

    public static SoundClip LoadSoundFx(string name) => LoadAsset<SoundClip>("Audio/Sound/", name);
}
