using Engine;

namespace ZarnGame.Ui;

/// <summary>Characters: their figures, portraits and tokens in each skin.</summary>
public static partial class StaticDataGetter
{
    /// <summary>The figure of a character in a skin, or in the usual one when the skin is unknown.</summary>
    public static SceneObject? LoadCharacterPrefab(int charCardID, string modelID)
    {
        var name = FigureName(charCardID, ModelOf(charCardID, modelID));
        var found = LoadCharacterPrefab(name);
        if (found == null) Log.Error($"charCardID ={charCardID} prefabName={name}");
        return found;
    }

    /// <param name="modelName">The character and their skin: "Zephine/Default".</param>
    public static SceneObject? LoadCharacterPrefab(string modelName) => FindAsset<SceneObject>("Prefab/Character/", HeroTokens.TemplateOf(modelName));

    /// <summary>Loads the character's template asynchronously.</summary>
    public static async Task<SceneObject?> LoadCharacterPrefabAsync(int charCardID, string modelID)
    {
        await Delay.NextFrame();
        return LoadCharacterPrefab(charCardID, modelID);
    }

    public static SceneObject LoadDefaultCharacterPrefab(int charCardID) =>
        TemplateOf("Prefab/Character/", HeroTokens.TemplateOf(FigureName(charCardID, ModelOf(charCardID, ""))));

    public static SceneObject? LoadCharacterAccessory(string name) => FindAsset<SceneObject>("Prefab/CharacterAccessory/", name);

    public static Sprite LoadActiveSkillIcon(string name) => SpriteOf("Sprite/Skills/Active/", name);

    public static Sprite LoadPassiveSkillIcon(string name) => SpriteOf("Sprite/Skills/Passive/", name);

    public static Sprite LoadUIPortraitCharCard(string name, string suffix = "01") => SpriteOf("Sprite/PortraitForCharCard/", name + suffix);

    public static Sprite LoadUIPortraitForPlayerProfile(string name) => SpriteOf("Sprite/PortraitForPlayerProfile/", name);

    public static Sprite LoadUIPortraitSizeM(string name) => SpriteOf("Sprite/PortraitForSizeM/", name);

    public static Sprite LoadRoleToken(int charCardID, string modelID) => LoadStoryModeRoleToken(ModelOf(charCardID, modelID).smallTokenImageName);

    public static Sprite LoadStoryModeRoleToken(string modelName) => SpriteOf("Sprite/roleToken/", modelName);

    /// <param name="name">What <see cref="UnloadVSChar"/> wants to know later.</param>
    public static Sprite LoadUIVSChar(int charCardID, string modelID, out string name) =>
        SpriteOf("Sprite/VsChar/", name = ModelOf(charCardID, modelID).vsIconName);

    /// <param name="name">What <see cref="UnloadVSChar"/> wants to know later.</param>
    public static Sprite LoadUIVSCharVerson2(int charCardID, string modelID, out string name) =>
        SpriteOf("Sprite/VsCharV2/", name = ModelOf(charCardID, modelID).vsIconName);

    /// <summary>The large figures before a battle are not needed in it.</summary>
    public static void UnloadVSChar(IEnumerable<string> names) { }

    private static string FigureName(int charCardID, CharacterModelExcelEntity model) =>
        $"{CharCardExtendExcelManager.Instance.GetDataByID(charCardID)!.modelName}/{model.modelName}";

    private static CharacterModelExcelEntity ModelOf(int charCardID, string modelID) =>
        CharacterModelExcelManager.Instance.GetDataByID(modelID) ?? CharacterModelExcelManager.Instance.GetDefaultModelExcel(charCardID);
}
