using System.Numerics;

namespace Morvesk;

/// <summary>The cut-scenes that are made of timelines.</summary>
static class TimelineCutscenes
{
    public static CutsceneBase Create(string name, Node parent)
    {
        var node = new Node(name, parent);
        return name == "CutsceneOrder" ? CreateOrder(node) : CreateFormation(node);
    }

    /// <summary>Two lots, the lower one for the player's side. Each place has both cards, one of which is hidden.</summary>
    static CutsceneBase CreateOrder(Node node)
    {
        var (below, above) = (new Vector2(0, -190), new Vector2(0, 190));
        var signal = new Node("Signal", node) { Active = false };
        Node[] parts = [signal, CreateLot("先", below), CreateLot("後", below), new("Spare", node), CreateLot("先", above), CreateLot("後", above)];
        var timeline = new Timeline(node, length: 1.6f)
            .At(0, new CutsceneSoundEvent(node.Stage.Instance<SoundManager>(), CutSceneSoundID.DRAW_SE))
            .At(0, () => Array.ForEach(parts, static part => _ = PopIn(part)))
            .At(0.6f, signal.Show);
        return new(node) { cutscene = [timeline], transforms = parts };

        Node CreateLot(string sign, Vector2 position)
        {
            var lot = node.Box(170, 226, "Lot");
            lot.Position = position;
            lot.Panel("panel-parchment", Ground.Kind.Parchment).Label(sign, 92);
            return lot;
        }
    }

    /// <summary>The background for a formation. Its march is added when the formation is known.</summary>
    static CutsceneBase CreateFormation(Node node)
    {
        var size = WindowArea.MaxCanvasSize;
        _ = node.Picture("ground-formation", size.X, size.Y);
        var march = new StartMovieEvent();
        var timeline = new Timeline(node, length: 2.6f)
            .At(0, march).At(0.6f, new CutsceneSoundEvent(node.Stage.Instance<SoundManager>(), CutSceneSoundID.FORMATION_DO_SE));
        return new(node) { cutscene = [timeline], changeMovie = [march] };
    }

    static Tween PopIn(Node part)
    {
        part.Scale = new(0.2f);
        return part.ScaleTo(1, 0.35f, Ease.OutBack);
    }
}
