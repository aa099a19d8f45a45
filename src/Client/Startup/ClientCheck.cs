using Engine;

namespace ZarnGame;

/// <summary>Finds mistakes in what the client loads: templates, art and sounds.</summary>
public static class ClientCheck
{
    /// <summary>Each mistake with its file and line, also those that the game would only log.</summary>
    public static List<string> Run()
    {
        List<string> logged = [];
        var thread = Thread.CurrentThread;
        Log.Written += Listen;
        try
        {
            var found = Find();
            return [.. logged.Union(found)];
        }
        finally
        {
            Log.Written -= Listen;
        }

        void Listen(LogLevel level, string text)
        {
            if (level != LogLevel.Info && Thread.CurrentThread == thread) logged.Add(text);
        }
    }

    private static List<string> Find()
    {
        GameFonts.Use();
        // Templates are built from objects, which need a world to be in.
        using var world = new World();
        var templates = GameTemplates.Open();
        List<string> fonts = [];
        FontListFile.Read(ArtFiles.Path("fonts.xml"), fonts.Add).OpenAll();
        return
        [
            .. fonts,
            .. templates.Check().Select(fault => $"{fault}"),
            .. ElementClasses.Names.Where(name => !templates.Has(name)).Select(name => $"There is no template {name}, which the screen of this name needs"),
            .. FindMissingTriggers(templates),
            .. new BoardThings(ArtFiles.Path("art", "board")).Faults.Select(fault => $"{fault}"),
            .. SpriteCatalog.Load().Check().Select(fault => $"{fault}"),
            .. new SoundLibrary(ArtFiles.Path("sounds")).Check(),
        ];
    }

    /// <summary>Triggers that a screen sets and no animator has: whoever waits for the animation would go on at once.</summary>
    private static IEnumerable<string> FindMissingTriggers(TemplateLibrary templates)
    {
        var known = templates.Names.Select(templates.GetAnimator).OfType<AnimatorDefinition>().SelectMany(animator => animator.Parameters)
            .Select(parameter => parameter.Name).ToHashSet();
        return NamedCalls.In(typeof(ClientCheck).Assembly, "trigger").Where(call => !known.Contains(call.Key))
            .Select(call => $"No animator has the trigger {call.Key}, which {call.Value} sets");
    }

    /// <summary>Effects that somebody asks for by name and nobody has made. The battle goes on without them. The tables must be loaded.</summary>
    public static IEnumerable<string> FindMissingEffects()
    {
        using var world = new World();
        var templates = GameTemplates.Open();
        var called = new[] { "effectName", "animationName", "prefabName" }
            .SelectMany(parameter => new[] { typeof(PerformanceDA), typeof(ClientCheck) }.SelectMany(type => NamedCalls.In(type.Assembly, parameter)))
            .Select(call => (Name: call.Key, By: call.Value));
        var wonders = WonderSkinPrefabExcelManager.Instance.GetList().SelectMany(
            skin => new[] { skin.performanceName1, skin.performanceName2 }.Select(name => (Name: name, By: $"the wonder {skin.prefabName}")));
        var events = AudioResource.SoundParam.Datas.Select(entry => (Name: entry.Value.EffectName, By: $"the event {entry.Key}"));
        var rides = DisplayerHandler.WalkingAnimations.Select(name => (Name: name, By: "a card or skill"));
        return
        [
            .. called.Concat(wonders).Concat(events).Concat(rides).Where(call => call.Name != "" && !templates.Has(call.Name))
                .Select(call => $"There is no effect {call.Name}, which {call.By} shows"),
        ];
    }

    /// <summary>Materials that rows name and nobody has made. The tables must be loaded.</summary>
    public static IEnumerable<string> FindMissingMaterials()
    {
        using var world = new World();
        var named = CardLevelDecorateExcelManager.Instance.GetList().Select(level => (Name: level.cardBackLight, By: $"cards of level {level.id}"))
            .Concat(PlayerItemExcelManager.Instance.GetList().Select(item => (Name: item.GainItemTail, By: $"the item {item.ID}")));
        return
        [
            .. named.Where(call => call.Name != "" && MaterialLibrary.Current.Find(call.Name) is null)
                .Select(call => $"There is no material {call.Name}, which {call.By} need"),
        ];
    }
}
