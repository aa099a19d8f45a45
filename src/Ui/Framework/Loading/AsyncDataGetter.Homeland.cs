/*
 * Finds homeland pictures by name through StaticDataGetter and falls back to LoadSprite with the
 * matching folder put before the name. The homeland loaders differ only in the finder and folder
 * they hand to the private Load. A picture found there reaches the callback before the call
 * returns; the fallback answers in a later frame, or not at all if the file can't be loaded.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>Pictures of homeland and medals: the game's own art first, else a single file.</summary>
public static partial class AsyncDataGetter
{
    public const string HOMELAND_DECO_ICON = "{stream}/Sprites/HomeLandRelated/DecoType/";
    public const string HOMELAND_FACI_ICON = "{stream}/Sprites/HomeLandRelated/Facilities/Icon/";
    public const string HOMELAND_ENTITY_SPRITE = "{stream}/Sprites/HomeLandRelated/Facilities/";
    /// <summary>
    /// Not added by Load_Medal_Icon_WithAsync, which needs the whole path.
    /// </summary>
    public const string MEDAL_ICON = "{stream}/Sprites/MedalRelated/";

    public static void Load_Homeland_Deco_Icon_WithAsync(string localPath, Action<Sprite?> onFinishCallback) =>
        Load(StaticDataGetter.Load_Homeland_Deco_Icon, HOMELAND_DECO_ICON, localPath, onFinishCallback);

    public static void Load_Homeland_Facility_IconWithAsync(string localPath, Action<Sprite?> onFinishCallback) =>
        Load(StaticDataGetter.Load_Homeland_Facility_Icon, HOMELAND_FACI_ICON, localPath, onFinishCallback);

    public static void Load_Homeland_Entity_SpriteWithAsync(string localPath, Action<Sprite?> onFinishCallback) =>
        Load(StaticDataGetter.Load_Homeland_Entity_Sprite, HOMELAND_ENTITY_SPRITE, localPath, onFinishCallback);

    /// <summary>
    /// Backgrounds fall back to the same folder as entity sprites.
    /// </summary>
    public static void Load_Homeland_Background_SpriteWithAsync(string localPath, Action<Sprite?> onFinishCallback) =>
        Load(static name => StaticDataGetter.GetBattleDecoBackground(name), HOMELAND_ENTITY_SPRITE, localPath, onFinishCallback);

    /// <param name="localPath">With its placeholders.</param>
    public static void Load_Medal_Icon_WithAsync(string localPath, Action<Sprite?> onFinishCallback) => LoadSprite(localPath, onFinishCallback);

    private static void Load(Func<string, Sprite> find, string folder, string name, Action<Sprite?> onFinishCallback)
    {
        Sprite drawn;
        try
        {
            drawn = find(name);
        }
        catch (PrefabNotFoundException)
        {
            LoadSprite(folder + name, onFinishCallback);
            return;
        }
        // Stands outside the try, so that a PrefabNotFoundException thrown by the callback itself
        // doesn't start a second load.
        onFinishCallback(drawn);
    }
}
