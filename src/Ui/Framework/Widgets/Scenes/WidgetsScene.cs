using Engine;

namespace ZarnGame.Ui;

/// <summary>Shows widgets of the interface on a canvas with a camera, so that particles are seen, too.</summary>
public abstract class WidgetsScene : Scene
{
    protected OverlapUIManager Manager { get; private set; } = null!;

    protected sealed override void Build()
    {
        // The sample templates are for developers.
        Tolerate(ScreenFaultKind.Untranslated);
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.OrthographicSize = 54;
        camera.Background = Palette.Lilac;
        camera.Object.AddComponent<BlurEffect>().CurrentCamera = camera;
        Canvas.Mode = CanvasMode.Camera;
        Canvas.Camera = camera;
        Manager = InterfaceScene.MakeManager(Canvas);
        BuildWidgets();
    }

    protected abstract void BuildWidgets();

    /// <summary>The template that is named after the class.</summary>
    protected T Show<T>() where T : Component => StaticDataGetter.Templates.Instantiate(typeof(T).Name, Manager.panelParentTrans)!.GetComponent<T>()!;
}
